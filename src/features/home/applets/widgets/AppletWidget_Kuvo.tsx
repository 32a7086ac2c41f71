/*
 * Shows the Kuvo balance of the current number on a card with a look of its own. The query's
 * answer passes through the cache, so a stored balance can stand in until the first answer comes.
 * A failure overrides both: the balance disappears, the error face shows and the applets cache is
 * removed.
 */
import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {useKuvoBalance} from '@/core/api/balance';
import {removeAppletsCache} from '@/core/applets/appletsCache';
import {plainRand} from '@/core/format/money';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useRefetchOnFocus} from '@/core/query/useRefetchOnFocus';
import {useIsDarkMode} from '@/design-system/theme';
import {ZolvaText} from '@/design-system/ZolvaText';
import {useWidgetCache} from '../useWidgetCache';
import {useHostAction, type AppletWidgetProps} from '../widgetFrame';
import {AppletCard, AppletPicture, BRAND_LOOK} from './AppletCard';

export function AppletWidget_Kuvo({iconAddRemove, onPress}: AppletWidgetProps) {
  const {data, isError, isPending, refetch} = useKuvoBalance(useDataContext().msisdn);
  // A query can keep its last data after a failed refetch, so data is taken only while there is no
  // error.
  const answer = (!isError && data) || undefined;
  const held = useWidgetCache('AppletWidget_Kuvo', answer);
  // The cache may still return a stored answer after a failure, so it is held back here too.
  const balance = isError ? undefined : held;

  useRefetchOnFocus(refetch);
  // While pending, a stored balance gives true and a missing one undefined, which tells the host
  // nothing. Afterwards an answer gives true, and an error or an empty answer gives false, which
  // removes the widget.
  useHostAction(onPress, isPending ? balance && true : !!answer, answer);

  useEffect(() => {
    if (isError) void removeAppletsCache();
  }, [isError]);

  return (
    <AppletCard
      {...BRAND_LOOK}
      gradientBg="blueGradient1"
      iconAddRemove={iconAddRemove}
      showError={isError}
      ErrorText1={"Kuvo couldn't load. \nPlease try refresh."}
      ErrorButtonText="Retry"
      onRetry={refetch}
      contentStyle={styles.content}>
      <View style={styles.header}>
        <AppletPicture name="kuvoLogo" style={styles.logo} />
        <ZolvaText bold isOnDarkContext customSize={16}>
          Kuvo
        </ZolvaText>
      </View>
      <View style={styles.pocket}>
        <AppletPicture
          name={useIsDarkMode() ? 'dottedBg1' : 'dottedBg'}
          contentFit="cover"
          style={StyleSheet.absoluteFill}
        />
        <ZolvaText isOnDarkContext mutedOpacity={0.64}>
          BALANCE
        </ZolvaText>
        <ZolvaText bold isOnDarkContext adjustsFontSizeToFit customSize={20}>
          {!isError && (balance ? plainRand(balance) : 'R0')}
        </ZolvaText>
      </View>
    </AppletCard>
  );
}

/**
 * The content has no padding, so the pocket reaches the card's edges; its hidden overflow cuts the
 * dotted picture to the rounded corners.
 */
const styles = StyleSheet.create({
  content: {padding: 0},
  header: {flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16},
  logo: {width: 28, height: 28},
  pocket: {flex: 1, justifyContent: 'flex-end', padding: 16, borderRadius: 24, overflow: 'hidden'},
});
