import {StyleSheet, View} from 'react-native';
import {useIsDarkMode} from '@/design-system/theme';
import {ZolvaAvatar} from '@/design-system/ZolvaAvatar';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaCard} from '@/design-system/ZolvaCard';
import {ZolvaCircularProgress} from '@/design-system/ZolvaCircularProgress';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaListView} from '@/design-system/ZolvaListView';
import {ZolvaText} from '@/design-system/ZolvaText';
import {chartColorDark, chartColorLight, hexSemanticGreenLight, hexSunshineNew} from '@/design-tokens/palette';
import {zolvaTokens} from '@/design-tokens/tokens';
import {FallOut} from '@/shell/FallOut';
import {RemoveMemberButton} from './memberSheets';
import {StatusPill} from './parts';
import {formatNumber, formatStatus, limitTypeOf, type GroupUsageTile, type memberRowsOf} from './rules';

/** Who looks at whom: the owner at their own card, the owner at a member, or a member at their own. */
export type Viewer = 'owner' | 'ownerOnMember' | 'member';

type SubscriberViewProps = {
  viewer: Viewer;
  avatar: string;
  name: string;
  msisdn: string;
  status: string;
  usages: GroupUsageTile[];
  members: ReturnType<typeof memberRowsOf>;
  /** Given when the members failed to load. */
  onRetryMembers?: () => unknown;
  onEdit: () => void;
  onSetLimit: (tile: GroupUsageTile) => void;
  onEndMembership: () => void;
  onCall: (number: string) => void;
};

export function SubscriberView({
  viewer,
  name,
  msisdn,
  usages,
  members,
  onEndMembership,
  ...props
}: SubscriberViewProps) {
  const status = viewer === 'owner' ? 'Active' : formatStatus(props.status);
  const isActive = status.toLowerCase() === 'active';
  const isManaged = viewer === 'ownerOnMember';
  const smallButton = {compact: true, theme: 'tertiary', align: 'center'} as const;

  return (
    <View style={styles.page}>
      <View style={styles.header}>
        <ZolvaAvatar size={100} align="center" source={props.avatar} pressable={false} />
        <ZolvaText bold align="center" customSize={24}>
          {name}
        </ZolvaText>
        <ZolvaText align="center">{formatNumber(msisdn)}</ZolvaText>
        <StatusPill
          label={status}
          align="center"
          color={isActive ? hexSemanticGreenLight : zolvaTokens.zolvaBaseOptionsColourNavy}
        />
      </View>
      {isManaged && <ZolvaButton {...smallButton} text="Edit" onPress={props.onEdit} />}
      {viewer === 'member' && (
        <ZolvaButton {...smallButton} text="Leave group" icon="LeaveGroup" onPress={onEndMembership} />
      )}
      <View style={styles.tiles}>
        {usages.map((tile, index) => (
          <UsageTile
            key={index}
            tile={tile}
            onPress={isManaged && limitTypeOf(tile) ? () => props.onSetLimit(tile) : undefined}
          />
        ))}
      </View>
      {viewer === 'member' && (
        <>
          <ZolvaDivider />
          <View style={styles.header}>
            <ZolvaHeading customSize={24} paddingBottom={false}>
              Members.
            </ZolvaHeading>
            <ZolvaText>
              {members.length > 0 && `This plan has ${members.length} members, including yourself. `}
              Call a member using your Group Call minutes.
            </ZolvaText>
          </View>
          {props.onRetryMembers && <FallOut customHeading="Members couldn't load" refetch={props.onRetryMembers} />}
          <ZolvaListView
            items={members}
            parentStyleCard
            actionIcons={false}
            clearHitState
            onPress={({selectedItem}) => props.onCall(selectedItem.subTitle)}
          />
        </>
      )}
      {isManaged && (
        <View style={styles.actions}>
          <ZolvaButton text="Call" align="center" onPress={() => props.onCall(msisdn)} />
          <RemoveMemberButton onPress={onEndMembership} />
        </View>
      )}
    </View>
  );
}

function UsageTile({tile, onPress}: {tile: GroupUsageTile; onPress?: () => void}) {
  const colors = [useIsDarkMode() ? chartColorDark : chartColorLight, hexSunshineNew];
  return (
    <View style={styles.cell}>
      <ZolvaCard
        maxWidth={false}
        padding={false}
        hitStateBg={false}
        pressable={Boolean(onPress)}
        onPress={onPress && (event => event === 'card' && onPress())}>
        <View style={styles.tile}>
          <ZolvaText bold upperCase align="center" customSize={12}>
            {tile.type}
          </ZolvaText>
          <ZolvaCircularProgress compact scale={0.28} data={[Math.abs(tile.usagePercentage)]} customColors={colors}>
            <ZolvaIcon icon={tile.icon} customSize={96} />
          </ZolvaCircularProgress>
          <View>
            {tile.used !== '' && <ZolvaText bold align="center">{`${tile.used} of`}</ZolvaText>}
            <ZolvaText align="center">{`${tile.allocated} used`}</ZolvaText>
          </View>
        </View>
      </ZolvaCard>
    </View>
  );
}

const styles = StyleSheet.create({
  page: {gap: 16, paddingHorizontal: 16, paddingTop: 8},
  header: {gap: 6},
  tiles: {flexDirection: 'row', flexWrap: 'wrap', margin: -8},
  cell: {width: '50%', padding: 8},
  tile: {width: '100%', gap: 8, paddingHorizontal: 8, paddingVertical: 16},
  actions: {gap: 8, marginTop: 16},
});
