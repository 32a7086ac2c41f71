import {useState, type ReactNode} from 'react';
import type {CatalogueBearerGroup} from '@/core/api/records/catalogue';
import {useServedMsisdn} from '@/core/homeData/selectedNumber';
import {InfoNotice} from '@/design-system/InfoNotice';
import {FallOut} from '@/shell/FallOut';
import {BuyFrame} from '../BuyFrame';
import {BuyFallout} from '../catalogue/BuyFallout';
import {CollapsableRechargeCard} from '../catalogue/cards';
import {CatalogueView} from '../catalogue/CatalogueView';
import {CatalogueProductType, findGroup} from '../catalogue/tabs';
import {useBundlePress} from '../catalogue/useBundlePress';
import {useGiveWay} from '../catalogue/useGiveWay';
import {useRoamingCountries} from './countries';
import {CountryListScreen, type Country} from './CountryListScreen';
import {availabilityOf, useRoamingQuery} from './roamingCatalogue';

/** Asks for the country, and shows its bundles once it is known to have some. */
export function BuyRoamingScreen() {
  const msisdn = useServedMsisdn();
  const [search, setSearch] = useState('');
  const [country, setCountry] = useState<Country>();
  const countries = useRoamingCountries();
  const catalogue = useRoamingQuery(country?.countryCode ?? '');
  useGiveWay();

  const groups = country?.countryCode === '' ? [] : catalogue.data;
  const availability = groups && availabilityOf(groups);
  const failure = <BuyFallout refetch={catalogue.refetch} />;

  function handleSearch(text: string) {
    setCountry(undefined);
    setSearch(text);
  }

  function notice() {
    if (availability === 'unavailable')
      return <InfoNotice title={`Roaming is currently unavailable in ${country?.title}.`} />;
    if (availability === 'unreadable')
      return (
        <FallOut
          customHeading="Failed to fetch roaming catalogue."
          body="Please try again later."
          refetch={catalogue.refetch}
        />
      );
    return catalogue.isError && failure;
  }

  function body() {
    if (availability === 'available') return <RoamingBuyView groups={groups} recipient={msisdn} notice={failure} />;
    if (!countries.data) return countries.isError && <FallOut refetch={countries.refetch} />;
    return (
      <CountryListScreen
        countryData={countries.data}
        search={country && notice() ? country.title : search}
        notice={notice()}
        onSearch={handleSearch}
        onSelectCountry={setCountry}
      />
    );
  }

  return (
    <BuyFrame title="Roaming" recipient={msisdn} isLoading={countries.isLoading || catalogue.isFetching}>
      {body()}
    </BuyFrame>
  );
}

type RoamingBuyViewProps = {groups?: CatalogueBearerGroup[]; recipient: string; notice: ReactNode};

function RoamingBuyView({groups, recipient, notice}: RoamingBuyViewProps) {
  const handleCardPress = useBundlePress(recipient);
  return (
    <CatalogueView
      group={findGroup(groups, CatalogueProductType.roaming)}
      testID="buy-roaming-accordion"
      renderComponent={bundle => <CollapsableRechargeCard bundle={bundle} onPress={handleCardPress} />}
      notice={notice}
    />
  );
}
