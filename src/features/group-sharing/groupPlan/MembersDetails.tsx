import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import type {GroupMember, GroupShareBalances} from '@/core/api/records/sharing';
import {parseNumber} from '@/core/format/numbers';
import {textOf} from '@/core/format/values';
import {recordsOf} from '@/core/helpers/json';
import {Caption} from '@/design-system/Caption';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaContactList, type ContactSelection} from '@/design-system/ZolvaContactList';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaText} from '@/design-system/ZolvaText';
import {useContactExistingMsisdn} from '@/features/buy';
import {MembershipCard} from './MembershipCard';
import {Bold} from './parts';

type MembersDetailsProps = {
  mainMember: GroupShareBalances;
  onOpenMember: (member: GroupMember) => void;
  onContactSelected: (contact: ContactSelection) => void;
};

export function MembersDetails({mainMember, onOpenMember, onContactSelected}: MembersDetailsProps) {
  const {recents, linked} = useContactExistingMsisdn();
  const [showContactList, setShowContactList] = useState(false);
  const count = parseNumber(mainMember.totalMember);
  const room = Math.max(parseNumber(mainMember.totalMemberLimit) - count, 0);
  const isRoomKnown = [mainMember.totalMember, mainMember.totalMemberLimit].every(total => textOf(total) !== '');
  const openContactList = () => setShowContactList(true);
  const handleOnContactListDismissed = () => setShowContactList(false);

  return (
    <>
      <View style={styles.heading}>
        <ZolvaHeading customSize={24} paddingBottom={false}>
          Members.
        </ZolvaHeading>
        {isRoomKnown && count > 0 && (
          <ZolvaText>
            You have <Bold>{count}</Bold> members, including yourself. You can add <Bold>{room}</Bold> more on your
            plan.
          </ZolvaText>
        )}
      </View>
      {recordsOf(mainMember.memberDetails).map((member, index) => {
        const [voice, data] = [member.package?.[0]?.usage, member.package?.[1]?.usage];
        return (
          <MembershipCard
            key={index}
            name={member.name}
            number={member.msisdn}
            status={textOf(member.status)}
            data={data}
            voice={voice}
            onPress={() => onOpenMember(member)}
          />
        );
      })}
      {(room > 0 || !isRoomKnown) && (
        <View style={styles.add}>
          <ZolvaButton type="circle" icon="Add" align="center" aria-label="Add a member" onPress={openContactList} />
          <Caption onPress={openContactList}>
            <ZolvaText>Add a member</ZolvaText>
          </Caption>
        </View>
      )}
      <ZolvaContactList
        showList={showContactList}
        recentContacts={recents}
        linkedContacts={linked}
        customNewNumberHeader="Add a new member."
        onDismiss={handleOnContactListDismissed}
        onContactSelected={onContactSelected}
      />
    </>
  );
}

const styles = StyleSheet.create({heading: {gap: 6}, add: {alignItems: 'center', gap: 8, marginTop: 8}});
