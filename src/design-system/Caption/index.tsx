import type {ReactNode} from 'react';
import {Pressable} from '@/platform/pressable';

type CaptionProps = {disabled?: boolean; onPress: () => void; children: ReactNode};

/**
 * The words under a control that bears them as its name. They are for fingers alone, which go for the words too: a screen
 * reader has met the control already. The reach closes the gap between the two.
 */
export const Caption = (props: CaptionProps) => <Pressable aria-hidden tabIndex={-1} hitSlop={{top: 8}} {...props} />;
