import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useMemo, useState} from 'react';
import type {LinkedNumberSummary} from '@/core/api/records/user';
import {formatPhoneNumberWithSpacing} from '@/core/format/phone';
import {textOf} from '@/core/format/values';
import {useDataContext} from '@/core/homeData/useDataContext';
import {useWhileShown} from '@/core/navigation/useGoBack';
import {parseSubscriberBalance} from '../rules/format';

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

/** The user's numbers as the rows of a landing. To have none is a failure too. */
export function useDataShare() {
  const {data, isLoading, isLoadingError, isFetching, refetch} = useDataContext().linkedNumbersData;
  const linkedNumbers = useMemo(() => formatLinkedNumbers(data ?? []), [data]);

  return {
    linkedNumbers,
    isLoading,
    isError: isLoadingError || (!isLoading && linkedNumbers.length === 0),
    isRefreshing: isFetching,
    handleRefresh: refetch,
  };
}

/** A landing's information sheet, and the picked row, which stays highlighted until the user comes back. */
export function useDataShareLandingLogic(onPick: (item: DataShareNumberItem) => void) {
  const [showInfo, setShowInfo] = useState(false);
  const [selectedIndex, setSelectedIndex] = useState(-1);
  const pick = useWhileShown(onPick);

  useFocusEffect(useCallback(() => setSelectedIndex(-1), []));

  function handleListItemPress({selectedItem}: {selectedItem: DataShareNumberItem}) {
    setSelectedIndex(selectedItem.id);
    pick(selectedItem);
  }

  return {
    showInfo,
    selectedIndex,
    handleListItemPress,
    handleShowInfo: () => setShowInfo(true),
    handleDismissInfo: () => setShowInfo(false),
  };
}
