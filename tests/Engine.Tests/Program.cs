using Engine.Tests.Core;
using Engine.Tests.Graphics;

// A process has only one window, so the tests that need one start this program beside themselves.
if (args is [nameof(EndlessGame), var gameFolder])
    EndlessGame.Run(gameFolder);
else if (args is ["pages", var folder])
    ManyPages.Draw(folder);
else if (args is ["resized", var picture])
    TestPicture.DrawAndResize(picture);
else
    TestPicture.Draw(args[0]);
