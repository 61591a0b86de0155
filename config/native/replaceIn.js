/** Changes a generated file. Without this check a new template could lose the change silently. */
const replaceIn = (changed, place, replacement) => {
  const { path, contents } = changed.modResults;
  if (!place.test(contents)) throw new Error(`${path} lacks ${place}, which a config plug-in replaces`);
  changed.modResults.contents = contents.replace(place, replacement);
  return changed;
};

module.exports = { replaceIn };
