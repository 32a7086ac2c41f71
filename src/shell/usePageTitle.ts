import {NavigationContext} from '@react-navigation/native';
import {useContext, useEffect} from 'react';

/** Names the screen in the browser's tab and history. Without a title the route's name stays; an empty one leaves the app's. */
export function usePageTitle(title?: string) {
  const navigation = useContext(NavigationContext);
  useEffect(() => {
    if (title !== undefined) navigation?.setOptions({title});
  }, [navigation, title]);
}
