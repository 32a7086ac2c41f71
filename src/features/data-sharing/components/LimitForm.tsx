import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {FormatText} from '@/design-system/FormatText';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaListView} from '@/design-system/ZolvaListView';
import {ZolvaText} from '@/design-system/ZolvaText';
import type {UpdateLimitLogic} from '../logic/useUpdateLimitLogic';
import {LAST_MEGA, limitOf, MEGA_STEP, type WheelChoice} from '../rules/limit';
import {LimitWheels} from './LimitWheels';
import {WithButtons} from './panels';
import {MUTED, SPACING} from './parts';

type LimitFormProps = {
  logic: UpdateLimitLogic;
  /** What the two sets of screens spell differently. */
  texts: {sharingWith: string; sharing: string; sharingNothing: string};
  testIDs?: {submit: string; remove: string};
  hasDivider?: boolean;
  /** The user wants another number than the one about to be added. */
  onEdit: () => void;
  onRemove?: () => void;
};

/** The switch and the wheels that set one beneficiary's limit, for a new one or for one that is in the group. */
export function LimitForm({logic, texts, testIDs, hasDivider, onEdit, onRemove}: LimitFormProps) {
  const {isUpdateMode, name, formattedMsisdn, choice, isBusy} = logic;
  const [isMoving, setIsMoving] = useState(false);

  return (
    <WithButtons
      main={{
        text: isUpdateMode ? 'Update' : 'Done',
        testID: testIDs?.submit,
        isBusy,
        disabled: isMoving || (isUpdateMode && !logic.hasInputChanged),
        onPress: logic.handleSubmit,
      }}
      other={
        isUpdateMode && onRemove
          ? {text: 'Remove number', testID: testIDs?.remove, disabled: isBusy, onPress: onRemove}
          : undefined
      }>
      <ZolvaHeading size="medium" paddingBottom={false}>
        {isUpdateMode ? `${texts.sharingWith}\n${name || formattedMsisdn}` : 'Set a data limit for this number.'}
      </ZolvaHeading>
      {!isUpdateMode && <NewNumberRow name={name} number={formattedMsisdn} onEdit={onEdit} />}
      {hasDivider && <ZolvaDivider />}
      <LimitWheels
        isOn={choice.hasLimit}
        onChange={logic.handleLimitToggle}
        isInSheet={isUpdateMode}
        onMovingChange={setIsMoving}
        wheels={[
          {unit: 'GB', last: logic.lastGiga, value: choice.giga, onChange: logic.handleGigaChange},
          {unit: 'MB', last: LAST_MEGA, step: MEGA_STEP, value: choice.mega, onChange: logic.handleMegaChange},
        ]}
      />
      {choice.hasLimit ? (
        logic.isLimitKnown && <Summary choice={choice} texts={texts} />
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
    <View style={styles.flush}>
      <ZolvaListView
        hitState={false}
        items={[{title: name, subTitle: number, itemImage: 'defaultAvatar', customContent: edit}]}
      />
    </View>
  );
}

function Summary({choice, texts}: {choice: WheelChoice} & Pick<LimitFormProps, 'texts'>) {
  if (choice.giga + choice.mega === 0) return <ZolvaText align="center">{texts.sharingNothing}</ZolvaText>;
  return (
    <ZolvaText align="center">
      {`${texts.sharing} `}
      <FormatText styles={['bold']}>{limitOf(choice).join(' ')}</FormatText>
    </ZolvaText>
  );
}

const styles = StyleSheet.create({
  // A list's row brings its own padding.
  flush: {margin: -SPACING},
});
