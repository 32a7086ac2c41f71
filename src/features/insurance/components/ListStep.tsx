import {useEffect, useEffectEvent, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {AppLoadingScreen} from '@/design-system/AppLoadingScreen';
import {CardListview, type CardListviewProps} from '@/design-system/CardListview';
import {FormStep} from '@/design-system/FormStep';
import {ZolvaAlert} from '@/design-system/ZolvaAlert';
import {ZolvaInput} from '@/design-system/ZolvaInput';
import type {StepProps} from '../steps';
import {useStepLoad} from '../useStepLoad';

const LOAD_WAIT = 2000;
const HIGHLIGHT_TIME = 200;

type ListProps<Row> = StepProps & {
  heading: string;
  load: () => Row[] | Promise<Row[]>;
  emptyMessage: string;
  cardOf: (row: Row) => CardListviewProps<number> & {title: string};
  /** With it the list can be searched by title, and says this when nothing matches. */
  notOnList?: string;
  onChoose: (row: Row) => void;
};

/** A question with cards for answers. Its owner remembers the choice. */
export function ChoiceList<Row extends {id: number}>(props: ListProps<Row> & {chosen?: Row}) {
  const {heading, cardOf, notOnList, chosen, onChoose} = props;
  const rows = useStepLoad(props.load, LOAD_WAIT, loaded => loaded.length === 0 && props.onError(props.emptyMessage));
  const [search, setSearch] = useState('');

  if (!rows) return <AppLoadingScreen bgColor="transparent" />;
  const shown = rows.filter(row => cardOf(row).title.toLowerCase().includes(search.toLowerCase()));

  return (
    <FormStep heading={heading}>
      {!!notOnList && (
        <ZolvaInput neumorphic name="SearchInput" placeholder="Search" value={search} onChangeText={setSearch} />
      )}
      {!!notOnList && shown.length === 0 && (
        <ZolvaAlert
          theme="opaque"
          icon="Info"
          customIconSize={32}
          align="left"
          composition="left"
          closeIcon={false}
          shadow={false}
          body={notOnList}
        />
      )}
      <View role="radiogroup" aria-label={heading} style={styles.cards}>
        {shown.map(row => (
          <CardListview
            key={row.id}
            {...cardOf(row)}
            id={row.id}
            hitstate={row === chosen}
            onChoose={() => onChoose(row)}
          />
        ))}
      </View>
    </FormStep>
  );
}

/** A list whose tapped card lights up for a moment before the step reports it, once. */
export function ListStep<Row extends {id: number}>(props: ListProps<Row>) {
  const [chosen, setChosen] = useState<Row>();
  const report = useEffectEvent(props.onChoose);

  useEffect(() => {
    if (!chosen) return;
    const timer = setTimeout(() => report(chosen), HIGHLIGHT_TIME);
    return () => clearTimeout(timer);
  }, [chosen]);

  return <ChoiceList {...props} chosen={chosen} onChoose={setChosen} />;
}

const styles = StyleSheet.create({cards: {gap: 16}});
