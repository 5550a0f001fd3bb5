/*
 * Checks the vibration service through the values it writes to the world's events.
 */
using Zorvel.Services;

namespace Zorvel.Tests.Services;

public sealed class VibrationTests
{
    [Theory]
    [InlineData(true, "5 30 5", "5 30 5 30")]
    [InlineData(false, "", "")]
    public void Pulses_come_while_it_is_on_and_the_second_of_a_double_one_after_a_pause(bool isOn, string atOnce, string later)
    {
        using var world = new World();
        List<string> pulses = [];
        world.Events.Written += line => pulses.Add($"{line.Value}");
        var vibration = new VibrationService(world);
        vibration.SetEnabled(isOn);

        vibration.VibrateLight();
        vibration.VibrateMedium();
        vibration.VibrateDouble();

        // The elements are evaluated in order, so the first text covers two frames and the second
        // all four. Only the closing 30 of the double pulse may be missing from the first.
        Assert.Equal([atOnce, later], [AfterTwoFrames(), AfterTwoFrames()]);

        string AfterTwoFrames()
        {
            world.Frame();
            world.Frame();
            return string.Join(' ', pulses);
        }
    }
}
