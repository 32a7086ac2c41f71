/*
 * Builds the app's outermost layers and decides what stands inside them. A configuration in force
 * brings up the query client, the toasts and the root screen; without one, an error leads to the
 * maintenance screen, and until then nothing is drawn. Since `hasConfig` is tested before the
 * error, a cached configuration keeps the app up when a fresh one fails.
 */
import {QueryClientProvider} from '@tanstack/react-query';
import {useEffect} from 'react';
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';
import {useAppConfig} from '@/core/config/appConfig';
import {queryClient} from '@/core/query/queryClient';
import {settings} from '@/core/settings';
import {ToastHost} from '@/design-system/ZolvaToast';
import {device} from '@/platform/device';
import {useBrandFonts} from '@/platform/fonts';
import {Monitoring, type RumConfiguration} from '@/platform/monitoring';
import {AppConfigMaintenanceScreen} from '@/shell/AppConfigMaintenanceScreen';
import {AppRootScreen} from './AppRootScreen';
import {startUp} from './startUp';

/** Blank until a configuration is in force, cached or fresh; the failure sheet when there is none to be had. */
export function App() {
  const {hasConfig, isAppConfigError} = useAppConfig();
  // Only the failure sheet waits for the typeface here, as AppRootScreen holds back its screens
  // itself.
  const areFontsReady = useBrandFonts();
  const rumConfiguration = useRumConfiguration();

  // The empty list runs startUp once per mount, and React takes what it returns as the clean-up.
  useEffect(startUp, []);

  return (
    <Monitoring configuration={rumConfiguration}>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        {hasConfig ? (
          <QueryClientProvider client={queryClient}>
            <ToastHost>
              <AppRootScreen />
            </ToastHost>
          </QueryClientProvider>
        ) : (
          isAppConfigError && areFontsReady && <AppConfigMaintenanceScreen />
        )}
      </SafeAreaProvider>
    </Monitoring>
  );
}

function useRumConfiguration(): RumConfiguration {
  const {appVersion, buildNumber} = device.readFacts();
  return {
    realm: 'eu0',
    rumAccessToken: settings.APP_DYNAMIC_RUN_ACCESS_TOKEN,
    applicationName: 'Novaro',
    deploymentEnvironment: settings.APP_DYNAMIC_ENV,
    globalAttributes: {
      'application.version': appVersion,
      'application.build_number': buildNumber,
      'application.bundle_version': 0,
    },
  };
}
