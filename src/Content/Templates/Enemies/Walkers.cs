/*
 * Describes each walker by a drawing, its motions and a few measures, from which WalkerLook.Build
 * makes the armed node. Skins are endings of drawing names: "red" for walker-plain means
 * enemies/walker-plain-red. Middle is counted in the drawing's own measure, while Size and Skull
 * go unscaled into the collider, the attack area and the rolling head.
 */
using Zorvel.Content.Motions;
using Zorvel.Data;

namespace Zorvel.Content.Templates.Enemies;

/// <summary>The looks of the walking dead.</summary>
[Catalog]
public static class Walkers
{
    /// <summary>
    /// With this Size the collider is 1 wide, 1.1 / 1.1, the health bar sits at 1.75 + 0.25 = 2,
    /// and attacks begin 0.55 + 0.9 = 1.45 left of the middle.
    /// </summary>
    public static Node Plain(World world) => new WalkerLook("walker-plain", PlainActs.All)
    {
        Skins = ["red", "blue"], Middle = 130, Size = new(1.1f, 1.75f), Skull = new(-0.2f, 0.42f, 0.5f),
    }.Build(world);

    /// <summary>
    /// Shares PlainActs with Plain and Granny, so a change to those motions shows on all three.
    /// </summary>
    public static Node Clerk(World world) => new WalkerLook("walker-clerk", PlainActs.All)
    {
        Skins = ["red", "teal"], Middle = 130, Size = new(1.1f, 1.75f), Skull = new(-0.3f, 0.35f, 0.48f),
    }.Build(world);

    public static Node Granny(World world) => new WalkerLook("walker-granny", PlainActs.All)
    {
        Skins = ["blue", "violet"], Middle = 130, Size = new(1.1f, 1.75f), Skull = new(-0.25f, 0.4f, 0.5f),
    }.Build(world);

    public static Node Runner(World world) => new WalkerLook("walker-runner", RunnerActs.All)
    {
        Skins = ["red", "blue"], Middle = 95, Size = new(1.1f, 1.55f), Skull = new(-0.25f, 0.3f, 0.4f), Mass = 45,
    }.Build(world);

    public static Node Bride(World world) => new WalkerLook("walker-bride", BrideActs.All)
    {
        Skins = ["blue", "yellow"], Middle = 140, Size = new(1.1f, 1.6f), Skull = new(-0.15f, 0.4f, 0.42f), Mass = 45,
    }.Build(world);

    public static Node Post(World world) => new WalkerLook("walker-post", PostActs.All)
    {
        Skins = ["red", "brown"], Middle = 125, Size = new(1.35f, 1.75f), Skull = new(-0.1f, 0.42f, 0.45f),
    }.Build(world);

    public static Node Lamp(World world) => new WalkerLook("walker-lamp", LampActs.All)
    {
        Skins = ["blue", "pink"], Middle = 85, Size = new(0.9f, 1.6f), Skull = new(-0.1f, 0.3f, 0.4f), Mass = 40,
    }.Build(world);

    public static Node Digger(World world) => new WalkerLook("walker-digger", DiggerActs.All)
    {
        Skins = ["blue", "teal"], Middle = 120, Size = new(1.25f, 1.7f), Skull = new(-0.1f, 0.35f, 0.42f), Mass = 60,
    }.Build(world);

    public static Node Cook(World world) => new WalkerLook("walker-cook", CookActs.All)
    {
        Skins = ["black", "orange"], Middle = 132, Size = new(1.25f, 1.95f), Skull = new(-0.1f, 0.4f, 0.42f), Mass = 80,
    }.Build(world);

    /// <summary>
    /// HitShake is set by hand, as WalkerLook doesn't derive it from Mass: Cook, at 80, keeps the
    /// usual 0.6.
    /// </summary>
    public static Node Brute(World world) => new WalkerLook("walker-brute", BruteActs.All)
    {
        Skins = ["red", "violet"], Middle = 150, Size = new(1.8f, 1.9f), Skull = new(-0.08f, 0.2f, 0.32f), Mass = 150,
        HitShake = 0.3f, AttackSound = SoundType.ZombieHeavyweightAttack,
    }.Build(world);
}
