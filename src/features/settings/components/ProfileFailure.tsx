import type {UseQueryResult} from '@tanstack/react-query';
import type {UserProfile} from '@/core/api/records/user';
import {FallOut} from '@/shell/FallOut';
import {loadStateOf} from '../loadState';

/** Says that the name and picture could not be loaded, where their absence would read as "none". */
export function ProfileFailure({profile}: {profile: UseQueryResult<UserProfile>}) {
  if (profile.data || !loadStateOf(profile).hasFailed) return null;
  return (
    <FallOut
      customHeading="Your name and picture couldn't load."
      isFetching={profile.isFetching}
      refetch={profile.refetch}
    />
  );
}
