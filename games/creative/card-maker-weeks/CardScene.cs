using Kelmo.Games.GreetingCards;
using Painting;

namespace Kelmo.Games.DarevodOviz;

/// <summary>
/// Somebody of the story holds the card, outside in their own land. On its left are the week's drawings, messages and stickers, on its
/// right colours, patterns and the eraser. A dove waits to take the card along.
/// </summary>
static class CardScene
{
    const float Side = 480, LeftColumn = -536;

    static readonly Vector2 middle = new(0, -104);

    public static void Build(Scene scene)
    {
        var paper = new CardPaper(Side, radius: 16, new Background());
        var card = new SceneObject("Whole card", at: (middle.X, middle.Y)) { new Prop(Pictures.CardEdge), paper };
        SceneObject hands = Hands();
        SceneObject[] pots = CardPalette.Pots();
        Catalogue week = new();
        GameManager game = null!;
        var sound = new SoundToggle(_ => game.Mute());
        game = new GameManager
        {
            paper = paper, soundtoggle = sound, selectedColor = CardPalette.Colours[0], selectedPattern = CardPictures.Patterns[0], patterns = CardPictures.Patterns,
            colors = [.. pots.Select(pot => pot.Children[0].Get<Image>())],
            mensagens = week.Messages, desenhos = week.Drawings, adesivos = week.Stickers,
        };
        var help = new FirstSteps(game, drawings: Pages.PlaceOf(1));
        var guiding = new Canvas("Help") { new SceneObject("First steps") { help }, help.Hands, new SceneObject("Reminder") { new ShowsColoursAgain(game) } };
        var printer = new Printer { rectT = paper, help = guiding, OnGiven = paper.Keep, Play = clip => SoundManager.PlaySound(clip) };
        var leaving = new LeavingPanel(() => paper.HasWork) { GoOut = game.BackToApp, Painting = printer.Look };
        Picture made = null!;
        var showing = new Showing(() => made, LastPicture.Of) { EndMusic = () => SoundManager.instance?.themeSource.Stop() };
        var dove = new Dove(() => made = printer.Look(), card, hands, Side, showing.Open);
        scene.Add(
            new Prop(StoryLook.Now.LandAt(Daylight.Noon)),
            Holder(),
            new Canvas("Card")
            {
                hands,
                card,
                Pages.Of(week.Pages, game),
                new SceneObject("Leave", TopRow.Corner) { new QuitButton(leaving.Ask) },
                new SceneObject("Sound", at: Place.TopRight(60, 56)) { sound },
                Shelf("Messages", Saying.Sign, Rose, 62, game),
                Shelf("Stickers", ThemeBook.Now.Things[1].Picture, Mint, -92, game),
                new SceneObject("For parents", at: Place.BottomLeft(52, 50)) { new BubbleButton(Icon.Parent, Clay, game.SaveCard, radius: 34) { Sound = null } },
                CardPalette.Build(pots, game),
                new SceneObject("Done", at: (548, -262)) { new BubbleButton(Icon.Next, Olive, dove.TakeCard, radius: 62) { Key = Key.Enter, Sound = null } },
                dove.Place,
                new SceneObject("PopUps") { week.Screens(game) },
                new SceneObject("Start", active: false),
            },
            new SceneObject("Manager") { game, new Resizer(), printer, new BeginsAtOnce(game, paper) },
            guiding,
            new Canvas("Panels", order: 1500) { showing, new SceneObject("Leaving panel") { leaving, new AsksBeforeClosing(leaving, () => paper.HasWork) } });
        showing.PaintAhead();
    }

    /// <summary>Looks over the card, and is glad of every colour.</summary>
    static Person Holder()
    {
        const float Scale = 2.1f;
        var holder = new Person(StoryLook.Now.People[0] with { Mood = Mood.Laugh }, scale: Scale);
        holder.Y = Side / 2 + middle.Y + 176 + holder.View.Bounds.Top * Scale;     // children too look over it
        return holder;
    }

    /// <summary>Behind the card: its photograph shows the paper alone.</summary>
    static SceneObject Hands()
    {
        Picture hand = Pictures.Hand(StoryLook.Now.People[0].Skin);
        return new SceneObject("Hands", at: (middle.X, middle.Y)) { new Prop(hand, at: (-Side / 2 - 10, -20)), new Prop(hand, at: (Side / 2 + 10, -20)) };
    }

    static SceneObject Shelf(string name, Picture picture, SKColor colour, float y, GameManager game) => new(name, at: (LeftColumn, y))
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
}
