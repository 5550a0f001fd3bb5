/*
 * Turns each row of sounds/sounds.csv into a SoundData, with the clip falling back to the sound's
 * own name when CLIP is empty.
 */
using Zorvel.Config.Tables;
using Zorvel.Data;

namespace Zorvel.Config;

/// <summary>Reads how each sound is played.</summary>
internal static class SoundTables
{
    public static List<SoundData> Read(ITableFiles files) => files.Open("sounds/sounds.csv").Read(row => new SoundData
    {
        Type = row.Text("SOUND"),
        AudioClip = row.Text("CLIP") is { Length: > 0 } clip ? clip : row.Text("SOUND"),
        Mixer = row.Member<MixerType>("GROUP"),
        Volume = row.Float("VOLUME"),
        Extra = ReadRules(row),
    });

    /// <summary>
    /// LimitCount depends on whether MOST has text, not on its number, so a written 0 is a limit of
    /// 0.
    /// </summary>
    private static ExtraSoundData ReadRules(SheetRow row) => new()
    {
        Delay = row.Float("DELAY"),
        LimitCount = row.Text("MOST") != "",
        MaxCount = row.Int("MOST"),
        DelayAfter = row.Float("REST"),
        MuteSame = row.Bool("MUTES_OLDER"),
        ClimbTime = row.Float("CLIMBS_FOR"),
    };
}
