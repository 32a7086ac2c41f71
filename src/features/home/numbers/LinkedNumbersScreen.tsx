import {StyleSheet, View} from 'react-native';
import {useLinkedNumber} from '@/core/account/useLinkedNumber';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {isSignedInAfterStart} from '@/core/session/session';
import {showLoading} from '@/core/stores/overlay';
import {useGuardedAction} from '@/core/interaction/useGuardedAction';
import {useRefetchOnFocus} from '@/core/query/useRefetchOnFocus';
import {Caption} from '@/design-system/Caption';
import {ZolvaAlert} from '@/design-system/ZolvaAlert';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaListView} from '@/design-system/ZolvaListView';
import {ZolvaText} from '@/design-system/ZolvaText';
import {showNotice} from '@/design-system/ZolvaToast';
import {ZolvaConst} from '@/design-tokens/enumerations';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {DefaultNumberSheet} from './DefaultNumberSheet';
import {formatCount, MAX_LINKED_NUMBERS} from './rules';
import {renewSession, useDefaultNumberChange} from './useDefaultNumberChange';
import {useLinkedNumbers} from './useLinkedNumbers';

const LOAD_FAILED = 'Your Link numbers couldn’t load.';

export function LinkedNumbersScreen({route}: ScreenProps<'LinkedNumbersScreen'>) {
  const {asked, ask, isBusy, ending, confirm, close} = useDefaultNumberChange();
  const {linkedNumbers: numbers, refetchLinkedNumbersData: refetch, hasFailed} = useLinkedNumbers(ending !== undefined);
  const isFull = numbers.length >= MAX_LINKED_NUMBERS;
  const isOnlyChoosing = String(route.params?.isDefaultNumberDisabled) === 'true';

  useRefetchOnFocus(refetch);

  const refreshNow = useGuardedAction(async () => {
    await renewSession();
    if (!(await isSignedInAfterStart())) return;
    const release = showLoading();
    const answer = await refetch().finally(release);
    if (answer.isError) showNotice({title: LOAD_FAILED, icon: 'Fault'});
  });

  return (
    <ZolvaSafeAreaView
      pageTitle="Linked numbers"
      customNavCloseButton="Close"
      navCloseButtonAlign="right"
      pageError={hasFailed}
      pageErrorTitle={LOAD_FAILED}
      pageErrorSubTitle="Click the refresh button to try again."
      pageErrorBtnPressed={refetch}>
      <View style={styles.page}>
        {isFull && (
          <ZolvaAlert color="orange" icon="Info" boldTitle title="You've reached your limit of 20 linked numbers." />
        )}
        {!isFull && (isOnlyChoosing ? <ChoiceHeader /> : <ListHeader count={numbers.length} onRefresh={refreshNow} />)}
        <ZolvaListView
          items={numbers}
          parentStyleCard
          clearHitState
          onPress={({selectedItem}) => ask(selectedItem.number)}
        />
        {!isFull && !isOnlyChoosing && <LinkButton />}
      </View>
      <DefaultNumberSheet
        number={asked}
        isBusy={isBusy}
        ending={ending}
        onConfirm={confirm}
        onCancel={() => ask(undefined)}
        onDone={close}
      />
    </ZolvaSafeAreaView>
  );
}

function ChoiceHeader() {
  return (
    <View>
      <ZolvaHeading>Select a default number.</ZolvaHeading>
      <ZolvaText customSize={16}>
        Set a primary number to view balances and access special features from your dashboard.
      </ZolvaText>
    </View>
  );
}

function ListHeader({count, onRefresh}: {count: number; onRefresh: () => void}) {
  return (
    <View style={styles.header}>
      <ZolvaText customSize={16}>Tap on a number to set it as your default. You can link up to 20 numbers.</ZolvaText>
      <ZolvaText>
        Not seeing a linked number? A newly linked number may take some time before it appears here.
      </ZolvaText>
      <ZolvaButton type="hyperLink" underLine align="left" padding={false} text="Refresh now" onPress={onRefresh} />
      {count > 0 && <ZolvaText bold>{formatCount(count)}</ZolvaText>}
    </View>
  );
}

function LinkButton() {
  const {linkANumber, isLinking} = useLinkedNumber();
  const link = () => void linkANumber('true');
  return (
    <View style={styles.link}>
      <ZolvaButton
        type="circle"
        icon="Add"
        align="center"
        aria-label="Link a number"
        disabled={isLinking}
        showLoader={isLinking}
        onPress={link}
      />
      <Caption disabled={isLinking} onPress={link}>
        <ZolvaText>Link a number</ZolvaText>
      </Caption>
    </View>
  );
}

const SPACING = ZolvaConst.baseContainerSpacing;

const styles = StyleSheet.create({
  page: {gap: SPACING, padding: SPACING},
  header: {gap: 12},
  link: {alignItems: 'center', gap: 8, marginTop: SPACING},
});
