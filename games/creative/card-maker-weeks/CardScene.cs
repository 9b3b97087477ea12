using Kelmo.Games.GreetingCards;
using Painting;

namespace Kelmo.Games.DarevodOviz;

/// <summary>
/// Somebody of the story holds the card, outside in their own land. On its left are the week's drawings, messages and stickers, on its
/// right colours, patterns and the eraser. A dove waits to take the card along.
/// </summary>
sealed class CardScene
{
    const float Side = 480, LeftColumn = -536;

    static readonly Vector2 middle = new(0, -104);

    readonly Catalogue week = new();
    readonly CardPaper paper = new(Side, radius: 16, new Background());
    readonly SceneObject card, hands = Hands();
    readonly SceneObject[] pots = CardPalette.Pots();
    readonly SoundToggle sound;
    readonly GameManager game;
    readonly Canvas guiding;
    readonly Printer printer;
    readonly LeavingPanel leaving;
    readonly Showing showing;
    readonly Dove dove;

    /// <summary>The card that the dove has taken.</summary>
    Picture? made;

    /// <summary>What became of it: where the family finds it, or that there was no room.</summary>
    string? told;

    CardScene()
    {
        card = new("Whole card", at: (middle.X, middle.Y)) { new Prop(Pictures.CardEdge), paper };
        sound = new(Mute);
        game = new()
        {
            paper = paper, soundtoggle = sound, selectedColor = CardPalette.Colours[0], selectedPattern = CardPictures.Patterns[0],
            patterns = CardPictures.Patterns,
            colors = [.. pots.Select(pot => pot.Children[0].Get<Image>())],
            mensagens = week.Messages, desenhos = week.Drawings, adesivos = week.Stickers,
        };
        guiding = Guiding();
        printer = new() { rectT = paper, help = guiding, OnGiven = paper.Keep, Play = clip => SoundManager.PlaySound(clip) };
        leaving = new(() => paper.HasWork) { GoOut = game.BackToApp, Painting = printer.Look };
        showing = new(() => made ?? printer.Look(), Party) { EndMusic = Finish };
        dove = new(() => made = printer.Look(), card, hands, Side, Show);
    }

    public static void Build(Scene scene)
    {
        var screen = new CardScene();
        scene.Add(screen.All());
        screen.showing.PaintAhead();
    }

    SceneObject[] All() =>
    [
        new Prop(StoryLook.Now.LandAt(Daylight.Noon)),
        Holder(),
        new Canvas("Card")
        {
            hands,
            card,
            Pages.Of(week.Pages, game),
            new SceneObject("Leave", TopRow.Corner) { new QuitButton(leaving.Ask) },
            new SceneObject("Sound", at: Place.TopRight(60, 56)) { sound },
            Shelf("Messages", Saying.Sign, Rose, 62),
            Shelf("Stickers", ThemeBook.Now.Things[1].Picture, Mint, -92),
            new SceneObject("For parents", at: Place.BottomLeft(52, 50)) { new BubbleButton(Icon.Parent, Clay, game.SaveCard, radius: 34) { Sound = null } },
            CardPalette.Build(pots, game),
            new SceneObject("Done", at: (548, -262)) { new BubbleButton(Icon.Next, Olive, dove.TakeCard, radius: 62) { Key = Key.Enter, Sound = null } },
            dove.Place,
            new SceneObject("PopUps") { week.Screens(game) },
            new SceneObject("Start", active: false),
        },
        new("Manager") { game, new Resizer(), printer, new BeginsAtOnce(game, paper) },
        guiding,
        new Canvas("Panels", order: 1500) { showing, Leaving() },
    ];

    Canvas Guiding()
    {
        var help = new FirstSteps(game, drawings: Pages.PlaceOf(1));
        return new("Help") { new SceneObject("First steps") { help }, help.Hands, new SceneObject("Reminder") { new ShowsColoursAgain(game) } };
    }

    SceneObject Leaving() => new("Leaving panel")
    {
        leaving, new AsksBeforeClosing(leaving, () => paper.HasWork && !showing.Active), new KeptAtClosing(showing, Keep),
    };

    void Mute(bool isOn) => game.Mute();

    void Show()
    {
        printer.Remember();                                           // soon the party lies over it
        showing.Open();
    }

    /// <summary>The child went on to the party, so the card is ready.</summary>
    void Finish()
    {
        Keep();
        SoundManager.instance?.themeSource.Stop();
    }

    void Keep()
    {
        if (!paper.HasWork) return;
        var (file, isKept) = printer.KeepForFamily();
        told = isKept ? $"{Texts.Get("picture-kept")} {ShareSheet.WayTo(file)}" : Texts.Get("picture-lost");
    }

    SceneObject[] Party(Picture card) => told is null ? LastPicture.Of(card) : [.. LastPicture.Of(card), LastPicture.Note(told)];

    /// <summary>Looks over the card, and is glad of every colour.</summary>
    static Person Holder()
    {
        const float Scale = 1.6f;
        var holder = new Person(StoryLook.Now.People[0] with { Mood = Mood.Laugh }, scale: Scale);
        holder.Y = Side / 2 + middle.Y + 200 + holder.View.Bounds.Top * Scale;     // children too look over it
        return holder;
    }

    /// <summary>Behind the card: its photograph shows the paper alone.</summary>
    static SceneObject Hands()
    {
        Picture hand = Pictures.Hand(StoryLook.Now.People[0].Skin);
        return new SceneObject("Hands", at: (middle.X, middle.Y)) { new Prop(hand, at: (-Side / 2 - 10, -20)), new Prop(hand, at: (Side / 2 + 10, -20)) };
    }

    SceneObject Shelf(string name, Picture picture, SKColor colour, float y) => new(name, at: (LeftColumn, y))
    {
        new CardButton(picture, Texts.Get(name.ToLowerInvariant()), colour, () => game.ShowPopUp(name), 156, 142) { Sound = null },
    };

    /// <summary>Its start panel was the menu. A drawing lies on the card, so that a child can colour at once.</summary>
    sealed class BeginsAtOnce(GameManager game, CardPaper paper) : Component
    {
        const int InTheMiddle = 1;

        protected override void OnFirstFrame()
        {
            game.CreateDrawing(InTheMiddle);
            paper.Keep();                                             // it is nobody's work yet
        }
    }

    /// <summary>While everybody cheers, the card is finished: who closes the window now isn't asked, and doesn't lose it.</summary>
    sealed class KeptAtClosing(Showing showing, Action keep) : Component
    {
        protected override void OnCreated() => World.Current.Closing += Keep;

        protected override void OnDestroyed() => World.Current.Closing -= Keep;

        bool Keep()
        {
            if (showing.Active) keep();
            return false;
        }
    }
}
