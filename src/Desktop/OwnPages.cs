using Zorvel.Content.Cards;
using Zorvel.Framework.Vexo;

namespace Zorvel.Desktop;

/// <summary>Stands in for the publisher's pages where the build names no address: the program answers them itself.</summary>
public static class OwnPages
{
    private const string Home = "https://zorvel.invalid";
    private const string Support = $"{Home}/support";
    private const string Privacy = $"{Home}/privacy";
    private const string Store = $"{Home}/store";
    private const string Review = $"{Home}/review";

    /// <summary>Counts as reachable while the machine is connected.</summary>
    private const string Runtime = $"{Home}/runtime";

    public static VexoKitApp FillIn(VexoKitApp publisher) => publisher with
    {
        SupportPage = Or(publisher.SupportPage, Support),
        PrivacyPolicy = Or(publisher.PrivacyPolicy, Privacy),
        StorePage = Or(publisher.StorePage, Store),
        ReviewPage = Or(publisher.ReviewPage, Or(publisher.StorePage, Review)),
        RuntimeEndpoint = Or(publisher.RuntimeEndpoint, Runtime),
    };

    public static void Serve(World world, BuildSettings settings)
    {
        var staysHere = !settings.NamesServer && settings.Publisher.RuntimeEndpoint == "";
        var whatLeaves = staysHere ? "ui/page/nothingLeaves" : "ui/page/serversKnow";
        world.Network.Route(Runtime, static _ => new WebAnswer(200, []));
        world.Device.Route(Support, () => Show(world, "ui/setting/04", "ui/page/controls"));
        world.Device.Route(Privacy, () => Show(world, "ui/setting/05", whatLeaves));
        world.Device.Route(Store, () => Show(world, "ui/app/update", "ui/page/store"));
        world.Device.Route(Review, () => InfoCard.Show(world, VexoKit.getLocalizedString("ui/page/thanks"), VexoKit.getLocalizedString("ui/page/review")));
    }

    private static Task Show(World world, string titleKey, string wordsKey) => InfoCard.Show(
        world, VexoKit.getLocalizedString(titleKey), VexoKit.getLocalizedString(wordsKey),
        VexoKit.getLocalizedString("ui/page/saves", SavesOf(world)),
        $"{VexoKit.getLocalizedString("ui/setting/06")} {world.Device.AppVersion}");

    /// <summary>The folder of a scripted game has another name each time, which must not move the card's button.</summary>
    private static string SavesOf(World world) => world.Options.Scripted ? "~/.local/share/Zorvel" : world.DataFolder.Path;

    private static string Or(string address, string own) => address == "" ? own : address;
}
