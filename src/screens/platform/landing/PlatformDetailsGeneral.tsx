// An entry of its own: the bundler puts a page that other pages import into the scripts of every start.
export {default} from './PlatformDetails';
