// The bundler spells out a property definition for each export of each module, and the minifier cannot
// share them: a tenth of all script. Two functions, defined by the start, do the same.
const EXPORT =
  /Object\.defineProperty\(([\w$]+),("[\w$]+"),\{enumerable:!0,get:function\(\)\{return ((?!this\b)[\w$.[\]()]+)\}\}\)/g;
const MODULE_MARK = /Object\.defineProperty\(([\w$]+),'__esModule',\{value:!0\}\)/g;

export const EXPORT_HELPERS =
  'globalThis.__x=(e,n,get)=>Object.defineProperty(e,n,{enumerable:!0,get});' +
  'globalThis.__m=e=>Object.defineProperty(e,"__esModule",{value:!0});\n';

export const shortenExports = code =>
  code.replace(EXPORT, '__x($1,$2,()=>$3)').replace(MODULE_MARK, '__m($1)');
