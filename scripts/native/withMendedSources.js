// Mends what packages compile for phones, until the versions that Expo asks for bring the same.
const {readFileSync, writeFileSync} = require('node:fs');
const {join} = require('node:path');
const {withDangerousMod} = require('expo/config-plugins');

const IS_LIVE = 'itemProvider.canLoadObject(ofClass: PHLivePhoto.self)';
const WANTS_LIVE = 'options.mediaTypes.contains(.livePhotos)';
const ANSWER =
  '[[RNCWebViewDecisionManager getInstance] setResult:shouldStart forLockIdentifier:(int)lockIdentifier];';
const ASKED = 'public void onPermissionRequest(final PermissionRequest request) {\n';

const MENDS = [
  {
    // iOS 27.1 ends the app at the question whether a chosen photo is a live one. Nothing here wants those.
    file: 'expo-image-picker/ios/MediaHandler.swift',
    was: `${IS_LIVE} && ${WANTS_LIVE}`,
    is: `${WANTS_LIVE} && ${IS_LIVE}`,
  },
  {
    // A page asks on the main thread whether it may go on. An answer on another one can end the app.
    file: 'react-native-webview/apple/RNCWebViewModule.mm',
    was: `    ${ANSWER}`,
    is: `    dispatch_async(dispatch_get_main_queue(), ^{ ${ANSWER} });`,
  },
  {
    // Android would let any page hear and see all that the app may, and ask nobody. No page needs either. Java refuses
    // lines that nothing can reach, hence `if (true)`.
    file: 'react-native-webview/android/src/main/java/com/reactnativecommunity/webview/RNCWebChromeClient.java',
    was: `${ASKED}\n`,
    is: `${ASKED}        if (true) { request.deny(); return; }\n`,
  },
];

function mend(changed) {
  for (const {file, was, is} of MENDS) {
    const path = join(changed.modRequest.projectRoot, 'node_modules', file);
    const mended = readFileSync(path, 'utf8').replace(was, is);
    if (!mended.includes(is)) {
      throw new Error(`${file} has changed: see whether withMendedSources.js still has to mend it`);
    }
    writeFileSync(path, mended);
  }
  return changed;
}

module.exports = config =>
  withDangerousMod(withDangerousMod(config, ['ios', mend]), ['android', mend]);
