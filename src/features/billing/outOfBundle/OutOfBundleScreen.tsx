/*
 * Lets the user switch out-of-bundle options on or off for one number. The number is chosen at the
 * top and handed to each section, and each section loads its own list of options, so one can fail
 * or load while the others work. The rows only lay out the options; the switch in each row makes
 * the change itself.
 */
import {useQuery} from '@tanstack/react-query';
import {StyleSheet, View} from 'react-native';
import {textOf} from '@/core/format/values';
import {useManagedMsisdn} from '@/core/homeData/selectedNumber';
import {ALWAYS_ANEW} from '@/core/query/queryClient';
import {ZolvaDivider} from '@/design-system/ZolvaDivider';
import {ZolvaHeading} from '@/design-system/ZolvaHeading';
import {ZolvaListView} from '@/design-system/ZolvaListView';
import {ZolvaText} from '@/design-system/ZolvaText';
import {QueryView} from '@/shell/QueryView';
import {ZolvaSafeAreaView} from '@/shell/ZolvaSafeAreaView';
import {Panel, Section, SPACING} from '../components/layout';
import {NumberSwitch} from '../components/NumberSwitch';
import {OptionSwitch} from './OptionSwitch';
import {optionsKey, SECTIONS, type SwitchSection} from './sections';

export function OutOfBundleScreen() {
  const [msisdn, select] = useManagedMsisdn();

  return (
    <ZolvaSafeAreaView pageTitle="Out-of-bundle" customNavCloseButton="Close" navCloseButtonAlign="right">
      <NumberSwitch title="Linked numbers" msisdn={msisdn} select={select} />
      <ZolvaDivider verticalPadding={SPACING} />
      {SECTIONS.map(section => (
        <Switches key={section.name + msisdn} section={section} msisdn={msisdn} />
      ))}
    </ZolvaSafeAreaView>
  );
}

function Switches({section, msisdn}: {section: SwitchSection; msisdn: string}) {
  const query = useQuery({
    queryKey: optionsKey(section, msisdn),
    // Without a number there is nothing to ask for, so the section gets an empty list and not an
    // error.
    queryFn: () => (msisdn ? section.fetch(msisdn) : []),
    ...ALWAYS_ANEW,
  });

  // The heading and text stand outside the query view, so they stay when the options fail to load.
  // Each switch is keyed by its service option: if a new answer puts another option in the same
  // row, a fresh switch is mounted and the change under way for the old one is not shown on it.
  return (
    <>
      <View style={styles.intro}>
        <ZolvaHeading customSize={20} paddingBottom={false}>
          {section.heading}
        </ZolvaHeading>
        <ZolvaText customSize={16}>{section.text}</ZolvaText>
      </View>
      <QueryView query={query} failed={{title: section.failed, body: 'Please try again later.'}}>
        {options => (
          <Section>
            <Panel padding={false}>
              <ZolvaListView
                hasItemsDivider
                hitState={false}
                items={options.map(option => ({
                  title: textOf(option.bundleType),
                  itemIcon: textOf(option.icon),
                  customContent: (
                    <OptionSwitch
                      key={textOf(option.serviceOptionId)}
                      section={section}
                      option={option}
                      msisdn={msisdn}
                    />
                  ),
                }))}
              />
            </Panel>
          </Section>
        )}
      </QueryView>
    </>
  );
}

const styles = StyleSheet.create({intro: {gap: SPACING, paddingHorizontal: SPACING, paddingTop: SPACING}});
