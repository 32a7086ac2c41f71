/*
 * Queries for the credit limit of an account and the usage limit of a number, with the keys that
 * name them in the cache.
 */
import {useQuery} from '@tanstack/react-query';
import {getCreditLimit, getUsageLimit} from '@/core/api/limits';

/**
 * Called without an argument, this gives just the prefix, which in React Query matches the entries
 * of all accounts.
 */
export const creditLimitKey = (...account: string[]) => ['creditLimit', ...account];
export const usageLimitKey = (...msisdn: string[]) => ['usageLimit', ...msisdn];

export const useCreditLimit = (account: string) =>
  useQuery({
    queryKey: creditLimitKey(account),
    // An empty account becomes a failure, so it never passes for a loaded record.
    queryFn: () => (account ? getCreditLimit(account) : Promise.reject(new Error('No account to ask about'))),
  });

/** Read anew whenever the number is shown. */
export const useUsageLimit = (msisdn: string) =>
  useQuery({
    queryKey: usageLimitKey(msisdn),
    queryFn: () => (msisdn ? getUsageLimit(msisdn) : Promise.reject(new Error('No number to ask about'))),
    staleTime: 0,
  });
