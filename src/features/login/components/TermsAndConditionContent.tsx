import {ScrollView, StyleSheet, View} from 'react-native';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaText} from '@/design-system/ZolvaText';
import {terms} from '../terms';

/** The app's terms. Scrolls by itself in whatever height it is given. */
export function TermsAndConditionContent() {
  return (
    <ScrollView tabIndex={0} contentContainerStyle={styles.page}>
      <ZolvaHeading size="extraSmall" paddingBottom={false}>
        {terms.title}
      </ZolvaHeading>
      <ZolvaText bold>{terms.version}</ZolvaText>
      <ZolvaText>{terms.reference}</ZolvaText>
      {terms.sections.map(({heading, blocks}, index) => (
        <View key={heading} style={[styles.section, index > 0 && styles.apart]}>
          <ZolvaText bold>{heading}</ZolvaText>
          {blocks.map(block => (
            <ZolvaText key={block}>{block}</ZolvaText>
          ))}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: {gap: 16, padding: 16, paddingBottom: 32},
  section: {gap: 16},
  apart: {marginTop: 16},
});
