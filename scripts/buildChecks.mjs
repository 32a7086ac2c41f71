/*
 * Checks a web export, an Android export and a generated Android project by reading their files. A
 * broken rule throws through assert, whereas a command that fails is handed back as the result of
 * run(), so a caller has to watch for both. The bundle checks take their module lists from the
 * source maps, which the export must therefore have written.
 */
import assert from 'node:assert/strict';
import {cpSync, readdirSync, readFileSync, symlinkSync} from 'node:fs';
import {join, resolve} from 'node:path';
import {gzipSync} from 'node:zlib';
import {run} from './steps.mjs';

const read = (...path) => readFileSync(join(...path), 'utf8');
const fine = {ok: true, output: ''};

/** Opening the app must load no screen of a feature nor run one unasked, and no release may hold the management secret. */
export async function checkStartBundle(folder, maxKilobytes = Infinity) {
  // A script's path may begin with a slash: join() in read() still keeps it below the folder.
  const scripts = [...read(folder, 'index.html').matchAll(/<script src="([^"]+)"/g)].map(([, path]) => path);
  const modules = scripts.flatMap(path => JSON.parse(read(folder, `${path}.map`)).sources);
  // Guards the next check, which would pass on an empty or unfamiliar list without having looked
  // at anything.
  assert(
    modules.some(path => path.endsWith('src/app/App.tsx')),
    'The module list lacks the app itself',
  );
  const unwanted = modules.filter(path => /src\/features\/.*Screen\.tsx$/.test(path));
  assert.deepEqual(unwanted, [], `These load at start:\n${unwanted.join('\n')}`);
  // Each script is compressed by itself and counted in units of 1000 bytes. Without a maximum the
  // limit is Infinity, which any size meets.
  const kilobytes = scripts.reduce((sum, path) => sum + gzipSync(read(folder, path)).length / 1000, 0);
  assert(kilobytes <= maxKilobytes, `The start scripts have grown to ${Math.round(kilobytes)} kB gzipped`);

  const code = readdirSync(folder, {recursive: true}).filter(path => path.endsWith('.js'));
  const home = code.find(path => path.includes('homeScreens'));
  // Looks for a getter that calls the require directly, such as LinkedNumbersScreen:()=>r(12), so
  // that the screen is loaded when it is first asked for.
  assert(/LinkedNumbersScreen:\(\)=>\w+\(/.test(read(folder, home)), 'Requires are not inlined: see metro.config.js');

  const secret = process.env.EXPO_PUBLIC_AUTH0_CLIENT_MANAGEMENT_SECRET;
  assert(!code.some(path => read(folder, path).includes(secret)), 'The management secret is in the build');
  return fine;
}

/** Once installed, these load at every start, although nothing uses them. */
export async function checkAndroidBundle(folder) {
  const maps = readdirSync(folder, {recursive: true}).filter(path => path.endsWith('.map'));
  const modules = maps.flatMap(path => JSON.parse(read(folder, path)).sources);
  assert(
    modules.some(path => path.endsWith('src/app/App.tsx')),
    'The module list lacks the app itself',
  );
  assert(!modules.some(path => /node_modules\/react-native-(reanimated|worklets)\//.test(path)), 'Reanimated is back');
  return run(['expo-modules-autolinking', 'verify', '--platform', 'android']);
}

/** Generates the Android project in `work` and reads its manifest. */
export async function checkAndroidProject(work) {
  for (const name of ['app.config.js', 'package.json', 'assets']) cpSync(name, join(work, name), {recursive: true});
  // The target is made absolute because a relative one would be resolved from the folder of the
  // link. The junction type matters on Windows alone, where it needs no special rights.
  symlinkSync(resolve('node_modules'), join(work, 'node_modules'), 'junction');
  // Expo's own template is that of the next release.
  const template = ['--template', 'expo-template-bare-minimum@56.0.9'];
  const prebuild = await run(['expo', 'prebuild', '--no-install', '--platform', 'android', ...template], {cwd: work});
  // Returned before the files are read, so the caller gets the command's own output and not an
  // error about a missing file.
  if (!prebuild.ok) return prebuild;

  assert.match(read(work, 'android/app/build.gradle'), /applicationId ['"]com\.orvaneapp['"]/);
  const manifest = read(work, 'android/app/src/main/AndroidManifest.xml');
  assert.match(manifest, /android:scheme="com\.orvaneapp"/);
  for (const name of ['READ_CONTACTS', 'CAMERA', 'POST_NOTIFICATIONS', 'USE_BIOMETRIC', 'ACCESS_FINE_LOCATION']) {
    assert(manifest.includes(`"android.permission.${name}"/>`), `The manifest lacks ${name}`);
  }
  for (const name of ['RECORD_AUDIO', 'WRITE_CONTACTS', 'SYSTEM_ALERT_WINDOW']) {
    // The remove marker makes the manifest merger drop the permission even when a library asks for
    // it; merely leaving it out would not.
    assert(manifest.includes(`"android.permission.${name}" tools:node="remove"`), `${name} is not blocked`);
  }
  return fine;
}
