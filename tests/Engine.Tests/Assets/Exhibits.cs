namespace Engine.Tests.Assets;

/// <summary>Templates and scenes as a game's content offers them.</summary>
[Catalog]
public static class Exhibits
{
    public static Node Gun(World world) => new("Gun")
    {
        new SpriteView { Sprite = world.Drawings["tower/hero"].Whole },
        new Shooter(world.Assets.Template(Bullet)),
    };

    public static Node Bullet(World world) => new("Bullet")
    {
        new SpriteView { Sprite = world.Drawings["props/narrator"].Whole },
        new Bell(world.Audio["Tap"]),
        new Shooter(world.Assets.Template(Bullet)),
    };

    public static Node Mute(World world) => new("Mute") { new Bell(world.Audio["Nothing"]) };

    [Groundwork(nameof(Carve))]
    public static Node Statue(World world, string name) => Carved(world).Contains(name) ? new Node() : throw new InvalidOperationException("It is still a block.");

    public static async Task Carve(World world, string name) => Carved(world).Add(await world.Workers.Run(() => name));

    public static IEnumerable<Node> Hall(World world)
    {
        yield return Gun(world);
        yield return new Node("Door");
    }

    private static List<string> Carved(World world) => world.Shared(static _ => new List<string>());

    public sealed class Bell(SoundClip clip) : Component
    {
        public SoundClip Clip => clip;
    }

    public sealed class Shooter(Template bullet) : Component
    {
        public Template Bullet => bullet;
    }
}
