const { copyFileSync, mkdirSync } = require('node:fs');
const path = require('node:path');
const {
  AndroidConfig,
  IOSConfig,
  withDangerousMod,
  withEntitlementsPlist,
  withPlugins,
  withXcodeProject,
} = require('expo/config-plugins');

const copyInto = (folder, source, name = path.basename(source)) => {
  mkdirSync(folder, { recursive: true });
  copyFileSync(source, path.join(folder, name));
};

const withAndroidFiles = (config, { icon, androidSound }) =>
  withDangerousMod(config, [
    'android',
    (changed) => {
      const { projectRoot, platformProjectRoot } = changed.modRequest;
      const resources = path.join(platformProjectRoot, 'app/src/main/res');
      // The messaging package's manifest entry expects this name. The icon is 96 pixels wide, which is 24 dp at xxxhdpi.
      copyInto(path.join(resources, 'drawable-xxxhdpi'), path.resolve(projectRoot, icon), 'notification_icon.png');
      copyInto(path.join(resources, 'raw'), path.resolve(projectRoot, androidSound));
      return changed;
    },
  ]);

const withIosSound = (config, { iosSound }) =>
  withXcodeProject(config, (changed) => {
    const { projectRoot, platformProjectRoot, projectName } = changed.modRequest;
    const filepath = `${projectName}/${path.basename(iosSound)}`;
    copyInto(path.join(platformProjectRoot, projectName), path.resolve(projectRoot, iosSound));
    if (!changed.modResults.hasFile(filepath)) {
      IOSConfig.XcodeUtils.addResourceFileToGroup({
        filepath,
        groupName: projectName,
        project: changed.modResults,
        isBuildFile: true,
      });
    }
    return changed;
  });

// Xcode turns "development" into "production" when it signs for the store.
const withEntitlement = (config) =>
  withEntitlementsPlist(config, (changed) => {
    changed.modResults['aps-environment'] ??= 'development';
    return changed;
  });

/** What push notifications need in the native projects and no SDK's config plug-in writes. */
const withPush = (config, notification) =>
  withPlugins(config, [
    [AndroidConfig.Permissions.withPermissions, ['android.permission.POST_NOTIFICATIONS']],
    [withAndroidFiles, notification],
    [withIosSound, notification],
    withEntitlement,
  ]);

module.exports = { withPush };
