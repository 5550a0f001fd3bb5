using Engine.Tests.Graphics;
using Engine.Tests.Storage;

// Some tests start this program beside themselves: one to kill it, one because a process has only one window.
if (args is ["picture", var file])
    TestPicture.Draw(file);
else
    BusySaver.Run(args[0]);
