import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import type {RoamingCountry} from '@/core/api/records/catalogue';
import {textOf} from '@/core/format/values';
import {InfoNotice} from '@/design-system/InfoNotice';
import {ZolvaBottomSheet} from '@/design-system/ZolvaBottomSheet';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaInput} from '@/design-system/ZolvaInput';
import {ZolvaListView} from '@/design-system/ZolvaListView';
import {searchCountryList, useRoamingCountries} from '@/features/buy';
import {QueryView} from '@/shell/QueryView';

type CountryListProps = {
  showCountryList: boolean;
  closeCountryList: () => void;
  onChoose: (country: RoamingCountry) => void;
};

const FAILED = {title: 'The countries couldn’t load.', body: 'Please try again later.'};

export function CountryList({showCountryList, closeCountryList, onChoose}: CountryListProps) {
  const countries = useRoamingCountries();

  const askIfMissing = useEffectEvent(() => {
    if (!countries.data?.length) void countries.refetch({cancelRefetch: false});
  });
  useEffect(() => {
    if (showCountryList) askIfMissing();
  }, [showCountryList]);

  return (
    <ZolvaBottomSheet
      open={showCountryList}
      onDismiss={closeCountryList}
      title="Select country."
      closeButtonText="Close"
      minHeightPercent={90}
      scrollEnabled={false}>
      <QueryView query={countries} failed={FAILED}>
        {countryData => <Search key={String(showCountryList)} countryData={countryData} onChoose={onChoose} />}
      </QueryView>
    </ZolvaBottomSheet>
  );
}

function Search({countryData, onChoose}: {countryData: RoamingCountry[]} & Pick<CountryListProps, 'onChoose'>) {
  const [text, setText] = useState('');
  const rows = searchCountryList(countryData, text).map(country => ({title: textOf(country.countryName), country}));

  return (
    <View style={styles.search}>
      <ZolvaInput
        neumorphic
        name="SearchInput"
        aria-label="Search country"
        placeholder="Search country"
        maxLength={12}
        value={text}
        onChangeText={setText}
        onRightIconPress={() => setText('')}
      />
      <ZolvaDivider />
      {rows.length > 0 ? (
        <ZolvaListView
          testID="country"
          items={rows}
          hasItemsDivider
          scrollEnabled
          clearHitState
          onPress={({selectedItem}) => onChoose(selectedItem.country)}
        />
      ) : (
        <InfoNotice
          title="No available countries"
          body="Please check your search entry and try again, or choose from the list of countries."
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({search: {flex: 1, gap: 16}});
