import {useMemo, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import type {RoamingCountry} from '@/core/api/records/catalogue';
import {textOf} from '@/core/format/values';
import {InfoNotice} from '@/design-system/InfoNotice';
import {useSafeInsets} from '@/design-system/theme/useSafeInsets';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaInput} from '@/design-system/ZolvaInput';
import {ZolvaListView} from '@/design-system/ZolvaListView';
import {searchCountryList} from './countries';

export type Country = {title: string; countryCode: string};

type CountryListScreenProps = {
  countryData: RoamingCountry[];
  search: string;
  /** Stands in the place of the list. */
  notice?: ReactNode;
  onSearch: (text: string) => void;
  onSelectCountry: (country: Country) => void;
};

export function CountryListScreen({countryData, search, notice, onSearch, onSelectCountry}: CountryListScreenProps) {
  const {bottom} = useSafeInsets();
  const filteredCountryData = useMemo(
    () =>
      searchCountryList(countryData, search).map(({countryName, countryCode}) => ({
        title: textOf(countryName),
        countryCode: textOf(countryCode),
      })),
    [countryData, search],
  );

  const list =
    filteredCountryData.length > 0 ? (
      <View style={[styles.list, {paddingBottom: bottom}]}>
        <ZolvaListView
          testID="country"
          items={filteredCountryData}
          scrollEnabled
          parentItemStyle="card"
          hasItemsDivider
          clearHitState
          onPress={({selectedItem}) => onSelectCountry(selectedItem)}
        />
      </View>
    ) : (
      <InfoNotice
        title="No available countries"
        body="Please check your search entry and try again, or choose from the list of countries."
      />
    );

  return (
    <>
      <View style={styles.search}>
        <ZolvaHeading>Select country.</ZolvaHeading>
        <ZolvaInput
          neumorphic
          name="SearchInput"
          placeholder="Search country"
          maxLength={12}
          value={search}
          onChangeText={onSearch}
          onRightIconPress={() => onSearch('')}
        />
      </View>
      <ZolvaDivider neumorphic thickness={3} />
      {notice || list}
    </>
  );
}

const styles = StyleSheet.create({search: {padding: 16}, list: {flex: 1}});
