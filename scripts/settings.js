// What the configuration files know about the settings of a build. `.env.example` is their list.
const {readFileSync} = require('node:fs');
const {join} = require('node:path');

const example = readFileSync(join(__dirname, '../.env.example'), 'utf8');
/** @returns {string[]} */
const namesIn = section => section.match(/^[A-Z][A-Z_\d]*(?==)/gm) ?? [];
const REQUIRED = namesIn(example.split('# == optional ==')[0]);
const OPTIONAL = namesIn(example.split('# == optional ==')[1]);

/** The names that this build needs and does not have. */
function missingSettings(env) {
  const needed = [
    ...(env.EXPO_PUBLIC_CUSTOMER_API ? REQUIRED : []),
    ...(env.EXPO_PUBLIC_MESSAGING_ENDPOINT
      ? ['EXPO_PUBLIC_MESSAGING_KEY_ANDROID', 'EXPO_PUBLIC_MESSAGING_KEY_IOS']
      : []),
  ];
  return needed.filter(name => !env[name]?.trim());
}

/** Stops a build that would reach customers with a gap. */
function checkSettings(env) {
  const missing = missingSettings(env);
  if (missing.length > 0) {
    throw new Error(`This build needs ${missing.join(', ')}. See .env.example.`);
  }
}

module.exports = {REQUIRED, OPTIONAL, checkSettings};
