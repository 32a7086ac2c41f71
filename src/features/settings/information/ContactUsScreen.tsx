import {StyleSheet, View} from 'react-native';
import {useFlag} from '@/core/config/appConfig';
import {parsePhoneNumber} from '@/core/format/phone';
import {lower} from '@/core/format/values';
import {useDataContext} from '@/core/homeData/useDataContext';
import type {ScreenProps} from '@/core/navigation/routeParams';
import {useWhileShown} from '@/core/navigation/useGoBack';
import {settings, urlOnHost} from '@/core/settings';
import {FormatText} from '@/design-system/FormatText';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaText} from '@/design-system/ZolvaText';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {CLOSE_AT_RIGHT} from '../components/frame';
import {MenuCard} from '../components/MenuCard';
import {openOutside} from '../openOutside';

const callUs = (url: string) => ({itemIcon: 'CallUs', title: 'Call us', subTitle: parsePhoneNumber(url), url});

const SECTIONS = [
  {sectionTitle: 'Customer care.', hasPremiumCare: true, items: [callUs(settings.CUSTOMER_CARE_PHONE)]},
  {sectionTitle: 'Business support.', items: [callUs(settings.BUSINESS_SUPPORT_PHONE)]},
  {
    sectionTitle: 'Fraud.',
    items: [
      callUs(settings.FRAUD_LINE_PHONE),
      {
        itemIcon: 'Theft',
        title: 'Learn more about fraud',
        subTitle: 'Find out how best to protect your information from fraudsters.',
        url: urlOnHost(settings.WEB_SITE_URL, '/home/help/content/fraud'),
      },
    ],
  },
];

export function ContactUsScreen({navigation}: ScreenProps<'ContactUsScreen'>) {
  const showsPremiumCare = useFlag('TOGGLE_AZURA_PREMIUM_CONTACT_MSG');
  const premium = useDataContext().linkedNumbersData.data?.find(({planName}) =>
    lower(planName).includes('azura premium'),
  );

  const contact = useWhileShown((url: string) => {
    if (url.includes('@')) void openOutside(`mailto:${url}`);
    else if (/^https?:\/\//.test(url)) navigation.navigate('WebviewScreen', {url});
    else void openOutside(`tel:${url}`);
  });

  return (
    <ZolvaSafeAreaView {...CLOSE_AT_RIGHT} pageTitle="Contact us">
      {SECTIONS.map(({sectionTitle, hasPremiumCare, items}) => (
        <View key={sectionTitle} style={styles.section}>
          <ZolvaHeading size="small" paddingBottom={false}>
            {sectionTitle}
          </ZolvaHeading>
          {hasPremiumCare && showsPremiumCare && premium && (
            <ZolvaText customSize={16}>
              Your Azura Premium Plan {parsePhoneNumber(premium.msisdn)} has{' '}
              <FormatText styles={['bold']}>Premium Customer Services.</FormatText>
            </ZolvaText>
          )}
          <MenuCard items={items} onPress={({selectedItem}) => contact(selectedItem.url)} />
        </View>
      ))}
    </ZolvaSafeAreaView>
  );
}

const styles = StyleSheet.create({section: {gap: 16, padding: 16}});
