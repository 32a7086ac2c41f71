import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import type {LinkedNumberSummary} from '@/core/api/records/user';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {textOf} from '@/core/format/values';
import {useWhileShown} from '@/core/navigation/useGoBack';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {ZolvaGlow} from '@/design-system/ZolvaGlow';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaIcon} from '@/design-system/ZolvaIcon';
import {ZolvaListView} from '@/design-system/ZolvaListView';
import {ZolvaText} from '@/design-system/ZolvaText';
import {parseSubscriberBalance} from '../records/format';
import {balanceRenderer, InfoLink, SPACING, TermsPage, WHICH_NUMBER} from './parts';

export type DataShareNumberItem = ReturnType<typeof formatLinkedNumbers>[number];

const formatLinkedNumbers = (numbers: readonly LinkedNumberSummary[]) =>
  numbers.map((number, id) => ({
    id,
    title: number.isDefault ? 'Default number' : '',
    subTitle: formatPhoneNumberWithSpacing(number.msisdn),
    itemImage: 'defaultAvatar',
    msisdn: textOf(number.msisdn),
    shareableBundle: parseSubscriberBalance(number),
  }));

type NumberChoiceProps = {
  numbers?: readonly LinkedNumberSummary[];
  /** What the information sheet says. */
  paragraphs: readonly string[];
  onPick: (item: DataShareNumberItem) => void;
};

/** The body of a landing: the user's numbers, each with what it can share. */
export function NumberChoice({numbers = [], paragraphs, onPick}: NumberChoiceProps) {
  const [showInfo, setShowInfo] = useState(false);
  const [selectedIndex, setSelectedIndex] = useState(-1);
  const pick = useWhileShown(onPick);
  const items = formatLinkedNumbers(numbers).map(item => ({
    ...item,
    customContent: balanceRenderer(item.shareableBundle),
  }));

  useFocusEffect(useCallback(() => setSelectedIndex(-1), []));

  return (
    <TermsPage>
      <View style={styles.top}>
        <ZolvaGlow distance={120} />
        <ZolvaIcon icon="Data" customSize={48} align="center" />
        <ZolvaHeading customSize={24} align="center" paddingBottom={false}>
          {WHICH_NUMBER}
        </ZolvaHeading>
        <InfoLink text="Learn more about DataShare" onPress={() => setShowInfo(true)} />
      </View>
      <ZolvaListView
        items={items}
        hasItemsDivider
        actionIcons={false}
        selectedIndex={selectedIndex}
        onPress={({selectedItem}) => {
          setSelectedIndex(selectedItem.id);
          pick(selectedItem);
        }}
      />
      <ZolvaBottomSheet
        open={showInfo}
        setOpen={setShowInfo}
        scrollEnabled={false}
        title="Share your data with up to 5 numbers.">
        <View style={styles.paragraphs}>
          {paragraphs.map(paragraph => (
            <ZolvaText key={paragraph} customSize={16}>
              {paragraph}
            </ZolvaText>
          ))}
        </View>
      </ZolvaBottomSheet>
    </TermsPage>
  );
}

const styles = StyleSheet.create({top: {gap: 8, paddingTop: SPACING}, paragraphs: {gap: SPACING}});
