import {StyleSheet, View} from 'react-native';
import {termsUrl} from '@/core/config/legalPages';
import {navigate} from '@/core/navigation/navigationRef';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaText} from '@/design-system/ZolvaText';

const PAGES = new Map([
  ['datashare', '/content/orvane-data-share'],
  ['orvane8', '/content/orvane-8-consumer-competition'],
]);

/** The line that leads to a service's terms, or to the general ones. */
export function TermsAndConditions({service = ''}: {service?: string}) {
  const open = () => navigate('WebviewScreen', {url: termsUrl() + (PAGES.get(service.toLowerCase()) ?? '')});

  return (
    <View style={styles.terms}>
      <ZolvaText mutedOpacity={0.64}>By using this service you agree to our</ZolvaText>
      <ZolvaButton type="hyperLink" underLine align="left" padding={false} text="Terms and Conditions" onPress={open} />
    </View>
  );
}

const styles = StyleSheet.create({terms: {paddingTop: 10, paddingBottom: 32, gap: 4}});
