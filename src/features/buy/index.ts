export {formatBundle, type FormattedBundle} from './formatBundle';
export {CATALOGUE_QUERY_KEYS, useCatalogueQuery} from './queries';
