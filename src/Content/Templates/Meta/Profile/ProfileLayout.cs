/*
 * Builds the player's profile block for the settings, together with the avatar picker and the
 * rename popup that it opens. Block is the way in: it builds both popups through Avatars and
 * Rename, gives them to one ProfileComponent and hands their rects out separately, because they
 * are not children of the node it returns. AvatarsRow and IdCopied are passed as methods to
 * world.Assets.Template, so rows and notices are made from templates and not placed here. The
 * small helpers return a component, not a node; the caller reaches the node through the
 * component's Rect, so each helper must put its component into a node before it returns.
 */
using Zorvel.Content.Ui;
using Zorvel.Framework.Ui;
using Zorvel.Meta.Profile;
using Zorvel.Services;
using Zorvel.Ui.Widgets;

namespace Zorvel.Content.Templates;

/// <summary>The player's block in the settings, and the popups in which he changes his name and face.</summary>
[Catalog]
public static class ProfileLayout
{
    /// <summary>
    /// Serves as the side of a square avatar cell, the height of a row and the RowHeight given to
    /// the recycling list. These must stay equal, or rows in the list would overlap or stand apart.
    /// </summary>
    private const float AvatarStep = 196;

    /// <summary>
    /// Template for one line of the avatar list, with as many cells as AvatarsPopUp.CountInRow
    /// says.
    /// </summary>
    public static RectNode AvatarsRow(World world)
    {
        var kit = Kit.Of(world);
        // The spread runs the query once and stores the cells. The children below are taken from
        // the same view.Items, so the view controls the very buttons that are shown.
        var view = new AvatarsRowView { Items = [.. Enumerable.Range(0, AvatarsPopUp.CountInRow).Select(_ => Avatar(kit))] };
        return new RectNode { view, new RowGroup { ChildAlignment = Anchor.Middle }, view.Items.Select(static item => item.Rect) }.AlongTop(AvatarStep);
    }

    /// <summary>
    /// Template for the notice shown after the ID is copied. Its label starts empty and is given to
    /// FloatingText, which has to receive the words later.
    /// </summary>
    public static RectNode IdCopied(World world)
    {
        var kit = Kit.Of(world);
        var words = kit.Title("", 48, out var text, "9BF06A").Filling(20, 4, 20, 12);
        return new RectNode { new FloatingText { Text = text }, kit.Sheet("strip", 0.8f), words }.Sized(360, 100);
    }

    /// <param name="popups">They belong above the whole window.</param>
    internal static RectNode Block(World world, Kit kit, out ExpProfileView experience, out IReadOnlyList<RectNode> popups)
    {
        // The avatar images below get no sprite here, so the whole folder is asked for and no
        // single picture is named.
        GameIcons.NeedFolder(world, "avatars");
        var picture = new Image { KeepsRatio = true };
        // The same Image is both the child that is drawn and the target of AvatarImageObserver, so
        // the observer changes the face the player sees.
        var avatar = new RectNode("Avatar") { picture, new Button(), new AvatarImageObserver { AvatarImage = picture } }.With(out DefaultButton avatarButton);
        avatar.Add(kit.Icon("pencil", 64).Pinned(Anchor.BottomRight, 12, -8));
        var name = kit.Words("", 46, Anchor.Left).Filling(26, 6, 20, 0);
        var id = kit.Words("", 28, Anchor.Left, Kit.Brown).Spanning(Anchor.TopLeft, Anchor.TopRight, 256, 140, 134, -240);
        id.Need<Label>().Wraps = true;
        var rename = kit.BareButton("Edit name", 104, 98, ButtonLook.Plain, null, kit.Icon("pencil", 64)).With(out DefaultButton renameButton);
        var copy = kit.IconButton("copy", look: ButtonLook.Plain, size: 104).With(out DefaultButton copyButton);
        // A point without size, used only as the parent for the floating notice. It sits 300 left
        // of and 200 below the top right corner of the block, so moving it moves the place where
        // the notice appears.
        var copied = new RectNode("Copied").Sized(0, 0).Pinned(Anchor.TopRight, -300, -200);
        // Avatars and Rename run inside this initializer, so both popups exist as soon as the
        // component does. The labels and buttons must be the same instances that are placed in the
        // tree below.
        var profile = new ProfileComponent
        {
            DisplayName = name.Need<Label>(), DeviceIdText = id.Need<Label>(), AvatarButton = avatarButton, UsernameButton = renameButton, CopyIdButton = copyButton,
            AvatarsPopUp = Avatars(world, kit), InputUsernamePopUp = Rename(kit), FloatingText = world.Assets.Template(IdCopied), IdCopiedParent = copied,
        };
        // The caller has to put these two into the window's tree. ProfileComponent only refers to
        // them, and the returned block does not contain them.
        popups = [profile.AvatarsPopUp.Rect, profile.InputUsernamePopUp.Rect];
        return new RectNode("Profile")
        {
            kit.Sheet("slot"),
            profile,
            kit.Words(Localization.Settings.PROFILE, 38, Anchor.Left, Kit.Brown).Pinned(Anchor.TopLeft, 12, 52),
            avatar.Sized(208, 208).Pinned(Anchor.TopLeft, 130, -134).Pivoted(Anchor.Middle),
            new RectNode("Name") { kit.Sheet("name-plate"), name }.Spanning(Anchor.TopLeft, Anchor.TopRight, 250, 34, 140, -132),
            id,
            rename.Pinned(Anchor.TopRight, -26, -34),
            copy.Pinned(Anchor.TopRight, -26, -144),
            ExperienceLayout.ProfileBar(kit, out experience).Spanning(Anchor.BottomLeft, Anchor.BottomRight, 28, -126, 26, 26),
            copied,
        }.Sized(780, 380);
    }

    /// <summary>
    /// Builds the rename popup. The presenter is made before the video button because that button
    /// needs it, and the popup receives the same presenter.
    /// </summary>
    private static InputUsernamePopUp Rename(Kit kit)
    {
        // Two labels from the same helper lie exactly over each other: one for the typed name, one
        // for the faint hint behind it.
        var (text, placeholder) = (Line(kit), Line(kit));
        placeholder.Alpha = 0.25f;
        var warning = kit.Words("", 36, Anchor.Middle, "BF2C3A").Sized(760, 50);
        var field = new TextField(text) { Placeholder = placeholder.Node };
        // The caret copies the colour that Line has already set on the text, so a change of colour
        // there reaches the caret too.
        field.Caret.Need<PlainArea>().Color = text.Color;
        var presenter = new UsernamePresenter { InputText = field, PlaceholderText = placeholder, WarningText = warning.Need<Label>() };
        // This button and the one for a video have the same size and are pinned to the same place,
        // so they cover each other when both are awake. The popup gets both as separate fields.
        var free = kit.Switchable("Confirm", Localization.MainUI.CONFIRM, 560, 160, ButtonLook.Go);
        var forVideo = ConfirmForVideo(kit, presenter);
        var window = Popups.Window(
            kit, 680, Localization.Settings.CHANGE_NAME, out var close,
            kit.Words(Localization.Settings.FIRST_CHANGE_NAME, 44, Anchor.Middle, Kit.Brown).Sized(760, 60).Pinned(Anchor.Top, 0, -66),
            new RectNode("Field") { kit.Sheet("name-plate", 1.2f), field, presenter, placeholder.Rect, text.Rect }.Sized(760, 130).Pinned(Anchor.Top, 0, -150),
            warning.Pinned(Anchor.Top, 0, -296),
            free.Rect.Pinned(Anchor.Bottom, 0, 30),
            forVideo.Rect.Pinned(Anchor.Bottom, 0, 30));
        var popup = new InputUsernamePopUp { CloseButtons = [close], UsernamePresenter = presenter, ConfirmButtonFree = free, ConfirmButtonReward = forVideo };
        return Popups.Within("Rename", window, popup, showing: 0.2f, hiding: 0.15f);
    }

    /// <summary>
    /// Style shared by the typed text and the placeholder. A change to the size or insets here
    /// keeps them aligned, while a change to only one of them would make the text jump when typing
    /// starts.
    /// </summary>
    private static Label Line(Kit kit)
    {
        var label = kit.Caption("", 56).Filling(20, 4, 20, 0).Need<Label>();
        (label.Alignment, label.Color) = (Anchor.Middle, Color.Hex(Kit.Indigo));
        return label;
    }

    /// <summary>
    /// Builds the confirm button with two faces: the offer, and a clock for the time of loading.
    /// The component is returned, and its node is the button made at the end.
    /// </summary>
    private static ConfirmRenameRewardButton ConfirmForVideo(Kit kit, UsernamePresenter presenter)
    {
        // The video picture and the tickets are pinned to the same spot, left of the caption. The
        // caption's left inset of 116 keeps it clear of them.
        var (video, tickets) = kit.VideoOrTicket(110);
        var offer = new RectNode("Offer")
        {
            video.Pinned(Anchor.Left, 0, 4), tickets.Rect.Pinned(Anchor.Left, 0, 4), kit.Title("", 66).Filling(left: 116).Saying(Localization.MainUI.CONFIRM),
        }.Filling();
        // Starts asleep, so the button first shows the offer and not the clock.
        var loading = new RectNode("Loading") { kit.Clock(100).Pinned(Anchor.Middle) }.Filling().Asleep();
        var button = new ConfirmRenameRewardButton
        {
            UsernamePresenter = presenter, RewardLoaderStatesRoot = video, TicketsGroup = tickets, DefaultObjects = [offer], LoadingObjects = [loading],
        };
        // Adding the component to the button's node is what gives it a Rect, which Rename reads to
        // place it in the window.
        kit.BareButton("Confirm", 560, 160, ButtonLook.Video, null, offer, loading).Add(button);
        return button;
    }

    private static AvatarsPopUp Avatars(World world, Kit kit)
    {
        // The list starts without rows. It is shared by the scrolling area and the popup, which
        // also gets the row template and the row height.
        var list = new RecyclingList();
        var confirm = kit.Switchable("Confirm", Localization.MainUI.CONFIRM, 560, 160, ButtonLook.Go);
        var hint = kit.Words(Localization.Settings.MORE_AVATARS, 33, Anchor.Middle, Kit.Brown);
        hint.Need<Label>().Wraps = true;
        // From the bottom up: the confirm button covers 20 to 180 and the hint starts at 182.
        // Change the button's height or offset and the hint has to move with it.
        var window = Popups.Window(
            kit, 1180, Localization.Settings.CHANGE_YOUR_AVATAR, out var close,
            Kit.Scrolling("Faces", new RectNode("Rows"), list).Filling(top: 50, bottom: 240),
            hint.Sized(790, 80).Pinned(Anchor.Bottom, 0, 182),
            confirm.Rect.Pinned(Anchor.Bottom, 0, 20));
        var popup = new AvatarsPopUp { CloseButtons = [close], List = list, RowTemplate = world.Assets.Template(AvatarsRow), RowHeight = AvatarStep, ConfirmButton = confirm };
        return Popups.Within("Avatars", window, popup, showing: 0.2f, hiding: 0.15f);
    }

    /// <summary>
    /// Builds one cell with a face, a padlock and a tick. Face and padlock are the on and off
    /// objects of the button, while the tick is a separate field and can lie over either.
    /// </summary>
    private static AvatarViewButton Avatar(Kit kit)
    {
        var picture = Kit.Blank();
        // An inset of 8 on each side leaves 180 of the 196, so neighbouring faces stand 16 apart.
        var face = new RectNode("Face") { picture }.Filling(8, 8, 8, 8);
        var padlock = new RectNode("Locked") { kit.Sheet("slot"), kit.Icon("lock", 84) }.Filling(12, 12, 12, 12);
        var chosen = new RectNode("Chosen") { kit.Icon("check", 92).Pinned(Anchor.BottomRight, 2, -2) }.Filling();
        var button = new AvatarViewButton { AvatarImage = picture, ChosenFrame = chosen, OnStateObjects = [face], OffStateObjects = [padlock] };
        // The node is not kept in a variable, but the button belongs to it now, and AvatarsRow
        // finds it through item.Rect.
        _ = new RectNode { new Image(), new Button(), button, face, padlock, chosen }.Sized(AvatarStep, AvatarStep);
        return button;
    }
}
