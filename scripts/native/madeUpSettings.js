// An operator's build with every service on, and nothing real in it: for checks only.
const {mkdirSync, writeFileSync} = require('node:fs');
const {tmpdir} = require('node:os');
const {join} = require('node:path');

const {REQUIRED} = require('../settings');
const {MAKERS} = require('./makers');

const NAMES = [
  ...REQUIRED,
  ...Object.keys(MAKERS),
  'EXPO_PUBLIC_MESSAGING_KEY_ANDROID',
  'EXPO_PUBLIC_MESSAGING_KEY_IOS',
];

const PLIST = `<?xml version="1.0" encoding="UTF-8"?>
<plist version="1.0"><dict><key>GOOGLE_APP_ID</key><string>1:1:ios:1</string></dict></plist>`;

module.exports = function madeUpSettings() {
  // The same folder each time, so that the bundler's cache holds.
  const files = join(tmpdir(), 'kelvadi-made-up-services');
  mkdirSync(files, {recursive: true});
  writeFileSync(join(files, 'google-services.json'), '{}');
  writeFileSync(join(files, 'GoogleService-Info.plist'), PLIST);
  return {
    ...Object.fromEntries(NAMES.map(name => [name, 'https://made-up.example/'])),
    EXPO_PUBLIC_APP_LINK_HOSTS: 'made-up.example',
    EXPO_PUBLIC_FIREBASE_FILES: files,
  };
};
