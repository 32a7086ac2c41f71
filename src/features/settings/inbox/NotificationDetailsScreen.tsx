import {Image} from 'expo-image';
import {useState} from 'react';
import {ScrollView, StyleSheet} from 'react-native';
import {textOf} from '@/core/format/values';
import {isRecord} from '@/core/helpers/json';
import {isKnownRoute, navigateByName} from '@/core/navigation/navigationRef';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {stackTables} from '@/core/navigation/routeTables';
import {useWhileShown} from '@/core/navigation/useGoBack';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaText} from '@/design-system/ZolvaText';
import {lookUp} from '@/design-tokens/lookUp';
import {DeadEndPage} from '@/shell/DeadEndPage';
import {showMissingPage} from '@/shell/webView/missingPage';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {CLOSE_AT_RIGHT} from '../components/frame';
import {formatAge, type InboxItem} from './inbox';

declare module '@/core/navigation/routeParams' {
  interface RouteParams {
    NotificationDetailsScreen: {selectItem?: Partial<InboxItem>};
  }
}

/** Whether the app has what a message's button names. A stack would open its first screen in place of an unknown one. */
const isPlace = (stack: string, screen: string) =>
  isKnownRoute(stack || screen) &&
  (!stack || !screen || Boolean(lookUp(stackTables, stack)?.some(({name}) => name === screen)));

export function NotificationDetailsScreen({route}: ScreenProps<'NotificationDetailsScreen'>) {
  const {timestamp = NaN, title, subtitle, image, selectedData} = route.params?.selectItem ?? {};
  const button = selectedData?.detailedMessageView?.actionButton;
  const label = textOf(button?.title);
  const [now] = useState(Date.now);

  const act = useWhileShown(() => {
    const [stack, screen] = [textOf(button?.navigation_stack), textOf(button?.navigation_screen)];
    if (!isPlace(stack, screen)) showMissingPage();
    else if (stack) navigateByName(stack, screen ? {screen} : undefined);
    else navigateByName(screen);
  });

  if (!isRecord(route.params?.selectItem)) return <DeadEndPage title="Notifications" />;

  return (
    <ZolvaSafeAreaView {...CLOSE_AT_RIGHT} pageTitle="Notifications" scrollEnabled={false}>
      <ScrollView tabIndex={0} contentContainerStyle={styles.page}>
        <ZolvaText bold size="small">
          {formatAge(timestamp, now)}
        </ZolvaText>
        {!!title && <ZolvaHeading paddingBottom={false}>{title}</ZolvaHeading>}
        <ZolvaText customSize={16}>{subtitle}</ZolvaText>
        {image && <Banner key={image.uri} source={image} />}
      </ScrollView>
      {!!label && <ZolvaButton text={label} align="center" stickyBottomPos stickyBottomPosCustom={60} onPress={act} />}
    </ZolvaSafeAreaView>
  );
}

/** Square until its own proportions are known, and gone when it can't load. */
function Banner({source}: {source: {uri: string}}) {
  const [aspectRatio, setAspectRatio] = useState(1);
  const [hasFailed, setHasFailed] = useState(false);
  if (hasFailed) return null;
  return (
    <Image
      source={source}
      contentFit="contain"
      accessibilityLabel=""
      onLoad={({source: {width, height}}) => width > 0 && height > 0 && setAspectRatio(width / height)}
      onError={() => setHasFailed(true)}
      style={[styles.banner, {aspectRatio}]}
    />
  );
}

const styles = StyleSheet.create({
  page: {gap: 16, padding: 16, paddingBottom: 128},
  banner: {width: '100%', borderRadius: 24},
});
