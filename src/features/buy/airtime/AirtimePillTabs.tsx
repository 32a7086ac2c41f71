import {ZdsCarousel} from '@/component-package/ZdsCarousel';
import {ZdsTag} from '@/component-package/ZdsTag';
import type {CatalogueDocument} from '@/core/api/records/catalogue';
import {currencyMask, readAmount} from '@/core/format/masks';
import {textOf} from '@/core/format/values';
import {arrayOf, recordsOf} from '@/core/helpers/json';
import {useIsDarkMode} from '@/design-system/theme';

type AirtimePillTabsProps = {
  catalogue: CatalogueDocument | null;
  selectedPill: string | null;
  onPillPress: (label: string, value: number) => void;
};

function extractAirtimePills(catalogue: CatalogueDocument | null) {
  const labels = recordsOf(catalogue?.airtimeAndBundles).find(group => group.bearerType === 'Airtime')?.pillLists;
  return [...new Set(arrayOf(labels).map(textOf))]
    .map(label => ({id: label, value: readAmount(currencyMask(label))}))
    .filter(({value}) => Number.isFinite(value));
}

/** The amounts that the catalogue suggests. */
export function AirtimePillTabs({catalogue, selectedPill, onPillPress}: AirtimePillTabsProps) {
  const isDarkMode = useIsDarkMode();
  const pills = extractAirtimePills(catalogue);
  if (pills.length === 0) return null;

  return (
    <ZdsCarousel
      items={pills}
      itemsPerPage={5}
      edgePadding={12}
      themeOverride={isDarkMode ? 'dark' : 'light'}
      template={({id, value}) => (
        <ZdsTag label={id} selected={id === selectedPill} onPress={() => onPillPress(id, value)} />
      )}
    />
  );
}
