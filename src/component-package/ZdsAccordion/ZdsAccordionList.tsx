/*
 * Draws an accordion as a virtualised section list, where each accordion section is a list section
 * with its own header and footer. The open ids live in local state, and a press on a header
 * replaces them through the shared toggling helper. Each render rebuilds the list's sections from
 * those ids, and the theme scope tells the rows which mode they are drawn in.
 */
import {useLayoutEffect, useState, type ReactElement} from 'react';
import {SectionList, type StyleProp, type ViewStyle} from 'react-native';
import {partId} from '@/core/helpers/testId';
import {useNoteMovement} from '@/core/interaction/useNoteMovement';
import {firmRule, Rule} from '../foundation/Rule';
import {toggled} from '../foundation/selection';
import {useMode} from '../foundation/useMode';
import {ThemeScope} from '../ThemeContext';
import type {ZdsAccordionProps} from '.';
import {AccordionHeader} from './AccordionHeader';

type ZdsAccordionListProps<Row> = Pick<
  ZdsAccordionProps,
  'allowMultiple' | 'initiallyOpenIds' | 'themeOverride' | 'testId'
> & {
  /** A section's id is its position, as text. */
  sections: readonly {title: string; rows: readonly Row[]}[];
  renderRow: (row: Row) => ReactElement;
  /**
   * The index counts within the section, not over the whole list.
   */
  rowKey: (row: Row, index: number) => string;
  contentStyle?: StyleProp<ViewStyle>;
};

/** The accordion for long sections: it scrolls by itself and draws only the rows near the screen. */
export function ZdsAccordionList<Row>(props: ZdsAccordionListProps<Row>) {
  const {sections, allowMultiple = false, initiallyOpenIds = [], testId} = props;
  const mode = useMode(props.themeOverride);
  // Read on the first render alone; later changes to initiallyOpenIds have no effect.
  const [openIds, setOpenIds] = useState(initiallyOpenIds);
  const noteMovement = useNoteMovement();
  // What lies below moves to another place.
  useLayoutEffect(noteMovement, [noteMovement, openIds]);

  return (
    <ThemeScope darkMode={mode === 'dark'}>
      <SectionList
        testID={testId}
        sections={sections.map(({title, rows}, index) => {
          // The comparison is strict, so the ids must be text: '0' opens the first section, the
          // number 0 does not. As the id is the position, openness stays with the place and not
          // with the section when sections are reordered.
          const key = String(index);
          const isOpen = openIds.includes(key);
          // A closed section gets no rows, so nothing of it is mounted but the header and, unless
          // it is the last, a rule as its footer.
          return {key, index, title, isOpen, data: isOpen ? rows : []};
        })}
        keyExtractor={props.rowKey}
        renderItem={({item}) => props.renderRow(item)}
        renderSectionHeader={({section: {key, index, title, isOpen}}) => (
          <AccordionHeader
            {...{index, title, isOpen, mode}}
            testId={partId(testId, `item-${key}`)}
            onPress={() => setOpenIds(toggled(openIds, key, allowMultiple))}
          />
        )}
        renderSectionFooter={({section: {index, isOpen}}) =>
          !isOpen && index < sections.length - 1 ? <Rule colours={firmRule[mode]} /> : null
        }
        // A header and what a phone shows under it.
        initialNumToRender={6}
        windowSize={5}
        stickySectionHeadersEnabled={false}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={props.contentStyle}
      />
    </ThemeScope>
  );
}
