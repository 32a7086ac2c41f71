import {focusManager, onlineManager} from '@tanstack/react-query';
import {AppState} from 'react-native';
import {network} from '@/platform/network';

/** Tells the query library when the app comes to the front or the network back. By itself it hears only a browser. */
export function watchAppForQueries() {
  focusManager.setEventListener(setFocused => {
    const listener = AppState.addEventListener('change', state => setFocused(state === 'active'));
    return () => listener.remove();
  });
  onlineManager.setEventListener(setOnline => network.watch(isConnected => setOnline(isConnected !== false)));
}
