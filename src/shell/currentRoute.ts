import {createContext} from 'react';
import type {RouteDefinition} from '@/core/navigation/routeRow';

/** The row under which the surrounding screen is mounted. Its name alone would not tell: several rows share one. */
export const CurrentRouteContext = createContext<RouteDefinition | undefined>(undefined);
