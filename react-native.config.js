// Gradle and CocoaPods ask this file which native packages to leave out.
const {loadProjectEnv} = require('@expo/env');

const {unlinkedPackages} = require('./scripts/native/makers');

loadProjectEnv(__dirname, {mode: process.env.NODE_ENV ?? 'production', silent: true});

const nowhere = {platforms: {android: null, ios: null}};

module.exports = {
  dependencies: {
    ...Object.fromEntries(unlinkedPackages(process.env).map(name => [name, nowhere])),
    'react-native-otp-verify': {platforms: {ios: null}},
  },
};
