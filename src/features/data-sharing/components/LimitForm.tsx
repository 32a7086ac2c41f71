import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {FormatText} from '@/design-system/FormatText';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaListView} from '@/design-system/ZolvaListView';
import {ZolvaSwitch} from '@/design-system/ZolvaSwitch';
import {ZolvaText} from '@/design-system/ZolvaText';
import {useRunningChange} from '../records/changes';
import {isUpdating, LAST_MEGA, limitOf, MEGA_STEP, storedChoiceOf, type LimitChoice} from '../records/limit';
import type {DataShareBeneficiary} from '../records/records';
import {LimitWheels} from './LimitWheels';
import {WithButtons} from './panels';
import {MUTED} from './parts';

type LimitFormProps = {
  beneficiary: DataShareBeneficiary;
  /** Where the gigabyte wheel ends, unless the stored limit is higher. */
  lastGiga: number;
  /** What the two sets of screens spell differently. */
  texts: {sharingWith: string; sharing: string; sharingNothing: string};
  testIDs?: {submit: string; remove: string};
  hasDivider?: boolean;
  onSave: (choice: LimitChoice) => void;
  /** The user wants another number than the one about to be added. */
  onEdit: () => void;
  onRemove?: () => void;
};

/** The switch and the wheels that set one beneficiary's limit, for a new one or for one that is in the group. */
export function LimitForm(props: LimitFormProps) {
  const {beneficiary, texts, testIDs, onRemove} = props;
  const running = useRunningChange();
  const [changes, setChanges] = useState<Partial<LimitChoice>>();
  const [isMoving, setIsMoving] = useState(false);

  const isUpdateMode = isUpdating(beneficiary);
  const number = formatPhoneNumberWithSpacing(beneficiary.beneficiaryMsisdn) ?? '';
  const stored = storedChoiceOf(beneficiary);
  const lastGiga = Math.max(props.lastGiga, stored.giga);
  const choice = {...stored, ...changes, giga: Math.min(changes?.giga ?? stored.giga, lastGiga)};
  const change = (changed: Partial<LimitChoice>) => setChanges(before => ({...before, ...changed}));

  return (
    <WithButtons
      main={{
        text: isUpdateMode ? 'Update' : 'Done',
        testID: testIDs?.submit,
        isBusy: running?.kind === 'save',
        disabled: isMoving || Boolean(running) || (isUpdateMode && !changes),
        onPress: () => props.onSave(choice),
      }}
      other={
        isUpdateMode && onRemove
          ? {
              text: 'Remove number',
              testID: testIDs?.remove,
              isBusy: running?.kind === 'remove',
              disabled: Boolean(running),
              onPress: onRemove,
            }
          : undefined
      }>
      <ZolvaHeading size="medium" paddingBottom={false}>
        {isUpdateMode ? `${texts.sharingWith}\n${beneficiary.name || number}` : 'Set a data limit for this number.'}
      </ZolvaHeading>
      {!isUpdateMode && <NewNumberRow name={beneficiary.name} number={number} onEdit={props.onEdit} />}
      {props.hasDivider && <ZolvaDivider />}
      <View style={styles.row}>
        <ZolvaText bold customSize={14}>
          Set a limit
        </ZolvaText>
        <View>
          <ZolvaSwitch aria-label="Set a limit" value={choice.hasLimit} onPress={hasLimit => change({hasLimit})} />
        </View>
      </View>
      {choice.hasLimit ? (
        <>
          <LimitWheels
            isInSheet={isUpdateMode}
            onMovingChange={setIsMoving}
            wheels={[
              {unit: 'GB', last: lastGiga, value: choice.giga, onChange: giga => change({giga})},
              {unit: 'MB', last: LAST_MEGA, step: MEGA_STEP, value: choice.mega, onChange: mega => change({mega})},
            ]}
          />
          <Summary choice={choice} texts={texts} />
        </>
      ) : (
        <ZolvaText mutedOpacity={MUTED}>
          If no limits are set, beneficiaries can access all your shareable data.
        </ZolvaText>
      )}
    </WithButtons>
  );
}

function NewNumberRow({name = '', number, onEdit}: {name?: string; number: string; onEdit: () => void}) {
  const edit = <ZolvaButton type="hyperLink" underLine maxWidth={false} text="Edit" onPress={onEdit} />;
  return (
    <ZolvaListView
      hitState={false}
      items={[{title: name, subTitle: number, itemImage: 'defaultAvatar', customContent: edit}]}
    />
  );
}

function Summary({choice, texts}: {choice: LimitChoice} & Pick<LimitFormProps, 'texts'>) {
  if (choice.giga + choice.mega === 0) return <ZolvaText align="center">{texts.sharingNothing}</ZolvaText>;
  return (
    <ZolvaText align="center">
      {`${texts.sharing} `}
      <FormatText styles={['bold']}>{limitOf(choice).join(' ')}</FormatText>
    </ZolvaText>
  );
}

const styles = StyleSheet.create({row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'}});
