using Engine.Tests.Core;
using Engine.Tests.Graphics;

// A process has only one window, so the tests that need one start this program beside themselves.
if (args is [nameof(EndlessGame), var folder])
    EndlessGame.Run(folder);
else
    TestPicture.Draw(args[0]);
