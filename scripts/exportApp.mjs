import {run} from './steps.mjs';

/** The settings of a web export that ships. */
export const OPTIMISED = {EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1', EXPO_UNSTABLE_TREE_SHAKING: '1'};

/** Exports the project in `cwd` with the settings of the environment, whatever a developer keeps in .env.local. */
export const exportTo = (folder, platform, env, cwd = '.') =>
  run(['expo', 'export', '--platform', platform, '--source-maps', '--output-dir', folder], {
    env: {EXPO_NO_DOTENV: '1', ...env},
    cwd,
  });
