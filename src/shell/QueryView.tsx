import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {ZolvaAlert} from '@/design-system/ZolvaAlert';
import {ZolvaButton} from '@/design-system/ZolvaButton';
import {ZolvaLoadingIndicator} from '@/design-system/ZolvaLoadingIndicator';
import {ZolvaConst} from '@/design-tokens/enumerations';

type Query<Data> = {data: Data | undefined; isError: boolean; isFetching: boolean; refetch: () => unknown};

type Notice = {title: string; body?: string};

type QueryViewProps<Data> = {
  query: Query<Data>;
  failed?: Notice & {button?: string};
  /** Drawn for a good answer that holds nothing: null, or an empty list. */
  empty?: ReactNode;
  /** Drawn in place of the loader, a skeleton for example. */
  waiting?: ReactNode;
  children: (data: NonNullable<Data>) => ReactNode;
};

const FAILED = {title: 'Unexpected error occurred.', body: 'Please try again later.'};

/** Draws a query's waiting, failed and empty states. Data that is there stays up, under a notice if it could not be renewed. */
export function QueryView<Data>({query, failed = FAILED, empty, waiting, children}: QueryViewProps<Data>) {
  const {data, isError, isFetching, refetch} = query;
  const isEmpty = data === null || (Array.isArray(data) && data.length === 0);
  const failure = isError && (
    <View style={styles.notice}>
      <ZolvaAlert icon="Fault" title={failed.title} description={failed.body} boldTitle />
      <ZolvaButton
        text={failed.button ?? 'Refresh'}
        theme="tertiary"
        align="center"
        showLoader={isFetching}
        onPress={() => void refetch()}
      />
    </View>
  );

  if (data === undefined) return failure || (waiting ?? <Loader />);
  if (data === null || (isEmpty && empty !== undefined)) return failure || empty;
  return (
    <>
      {failure}
      {children(data)}
    </>
  );
}

function Loader() {
  return (
    <View style={styles.loader}>
      <ZolvaLoadingIndicator align="center" />
    </View>
  );
}

const SPACING = ZolvaConst.baseContainerSpacing;

const styles = StyleSheet.create({
  notice: {gap: SPACING, padding: SPACING},
  loader: {padding: 4 * SPACING},
});
