using Kelmo.Games.GreetingCards;
using Painting;

namespace Varnik.Kelmo.Games.VadudirOzEzizide;

/// <summary>
/// The card lies in the middle of a table. On its left are the things to put on it, on its right the colours, patterns and
/// the eraser, and below them somebody who mustn't look yet. Who taps the present gives her the card.
/// </summary>
sealed class CardScene
{
    const float Side = 600, LeftColumn = -474;

    static readonly SoundManager.SOUND[] sounds =
    [
        new("theme", Sounds.Music("calm-lake", new Dress(Shift: 3, Pace: 1.05, Lead: "musicbox"))), new("click", Sounds.Effect("tap")),
        new("selecionar", Sounds.Effect("pop")), new("colorir", Sounds.Effect("drip")),
        new("estampar", Sounds.Effect("fits")), new("apagar", Sounds.Effect("whoosh")),
    ];

    readonly CardPaper paper = new(Side, radius: 18, new Background());
    readonly SceneObject logo = new Prop(Pictures.Logo, at: (230, -270), name: "Logo", active: false);
    readonly SceneObject[] pots = CardPalette.Pots();
    readonly SoundToggle sound;
    readonly GameManager game;
    readonly Canvas guiding;
    readonly FCN_Printer family;
    readonly LeavingPanel leaving;
    readonly SceneObject play;

    CardScene()
    {
        sound = new(Mute);
        game = new()
        {
            paper = paper, soundtoggle = sound, selectedColor = CardPalette.Colours[0], selectedPattern = CardPictures.Patterns[0],
            patterns = CardPictures.Patterns,
            colors = [.. pots.Select(pot => pot.Children[0].Get<Image>())],
            first = Catalogue.First, mensagens = Catalogue.MessageTemplates, desenhos = Catalogue.DrawingTemplates, adesivos = Catalogue.StickerTemplates,
        };
        guiding = Guiding();
        family = new() { rectT = paper, kelmoLogo = logo, help = guiding, OnGiven = paper.Keep, Play = clip => SoundManager.PlaySound(clip) };
        leaving = new(() => paper.HasWork) { GoOut = game.BackToApp, Painting = family.Look };
        play = new("Play", at: (372, -212)) { new Beckon(), new RoundButton(Icon.Play, Olive, game.Begin, radius: 72) { Key = Key.Enter, Once = true, Sound = null } };
        play.Add(WayOn.HandFor(play));
    }

    public static void Build(Scene scene) => scene.Add(new CardScene().All());

    SceneObject[] All() =>
    [
        new("Sounds")
        {
            new AudioSource(), new SoundManager { sounds = sounds },
            Enumerable.Range(0, 4).Select(_ => new SceneObject("Channel") { new AudioSource { Loop = false } }),
        },
        Table.Laid("Background2"),
        new Prop(Pictures.White, name: "White Bg"),
        new Canvas("Card")
        {
            paper,
            logo,
            new SceneObject("Back", TopRow.Corner) { new BubbleButton(Icon.Home, Lake, leaving.Ask) { Key = Key.Escape, Sound = null } },
            new SceneObject("Sound", at: Place.TopRight(60, 56)) { sound },
            Shelf("Drawings", Catalogue.DrawingCards[0], Sky, 160),
            Shelf("Messages", Saying.Sign, Rose, -14),
            Shelf("Stickers", Catalogue.Stickers[0], Mint, -188),
            new SceneObject("For parents", at: Place.BottomLeft(52, 50)) { new BubbleButton(Icon.Parent, Clay, game.SaveCard, radius: 34) { Sound = null } },
            CardPalette.Build(pots, game),
            new Surprised(paper, at: (402, -362), scale: 1.42f),
            new SceneObject("Give", at: (552, -262)) { new BubbleButton(Icon.Gift, Olive, family.CaptureRect, radius: 66) { Key = Key.Enter, Sound = null } },
            new SceneObject("PopUps") { CatalogueScreens.All(game) },
            StartPanel(),
        },
        new("Manager")
        {
            game, new Resizer(),
            new Printer { rectT = paper, help = guiding, OnGiven = paper.Keep, Play = clip => SoundManager.PlaySound(clip) },
        },
        new("Family") { family },
        guiding,
        new Canvas("Panels", order: 1500) { new SceneObject("Leaving panel") { leaving, new AsksBeforeClosing(leaving, () => paper.HasWork) } },
    ];

    Canvas Guiding()
    {
        var help = new FirstSteps(game, drawings: new(LeftColumn, 156));
        return new("Help") { new SceneObject("First steps") { help }, help.Hands, new SceneObject("Reminder") { new ShowsColoursAgain(game) } };
    }

    void Mute(bool isOn) => game.Mute();

    SceneObject Shelf(string name, Picture picture, SKColor colour, float y) => new(name, at: (LeftColumn, y))
    {
        new CardButton(picture, Texts.Get(name.ToLowerInvariant()), colour, () => game.ShowPopUp(name), 188, 152) { Sound = null },
    };

    /// <summary>Covers the card until the child begins.</summary>
    SceneObject StartPanel() => new("Start")
    {
        Ui.Dimmed(),
        new SceneObject("Leave", TopRow.Corner) { new BubbleButton(Icon.Home, Lake, game.BackToApp) { Key = Key.Escape, Sound = null } },
        new SceneObject("Panel")
        {
            new PopIn(),
            new Panel(900, 580, Texts.Get("title")),
            new SceneObject("Example", at: (-245, -24), scale: 1.22f) { new Image(Pictures.Example), new Sway(2.5f) },
            new Person(Cast.Kiro, at: (30, -238), scale: 1.3f, Gesture.Wave, facesLeft: false),
            new Person(AtHome.Mother, at: (190, -238), scale: 1.3f, Gesture.Cheer),
            new Prop(Pictures.Heart, at: (106, 62), scale: 0.9f) { new Sway(7) },
            new SceneObject("Task", at: (190, 168))
            {
                new Label(Texts.Get("start"), Ui.Reading(400, 32)), new SaidOnce(() => SoundManager.Say(Texts.Get("start"))),
            },
            play,
        },
    };
}
