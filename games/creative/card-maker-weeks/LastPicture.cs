namespace Kelmo.Games.DarevodOviz;

/// <summary>The dove has landed: somebody of the story holds the card, in their own land, and laughs.</summary>
static class LastPicture
{
    const float Ground = -352, CardWide = 292;

    static readonly Picture paper = Pen.Draw(pen => pen.Fill(Shape.Box(-185, -80, 370, 160, 20), Milk, 5));

    /// <summary>Tells the family what became of the card, in the sky where nobody stands.</summary>
    public static SceneObject Note(string words) => new("Note", at: (-425, 116))
    {
        new PopIn(1), new Image(paper), new Label(words, new TextStyle(26, Cocoa) { Width = 340, Height = 136, Plain = true }),
    };

    public static SceneObject[] Of(Picture card)
    {
        const float Crown = 124, Scale = 1.75f;
        var holder = new Person(StoryLook.Now.People[0] with { Mood = Mood.Laugh }, scale: Scale);
        holder.Y = Crown + holder.View.Bounds.Top * Scale;            // children too look over the card
        SKColor skin = StoryLook.Now.People[0].Skin;
        return
        [
            new Prop(StoryLook.Now.MildLand),
            new Person(StoryLook.Now.People[1], at: (-470, Ground + 20), scale: 1.45f, Gesture.Cheer),
            new Person(StoryLook.Now.People[2], at: (376, Ground + 20), scale: 1.45f, Gesture.Cheer),
            holder,
            new SceneObject("Card", at: (0, Ground + 140))
            {
                new Sway(2, 2.4f),
                new Prop(Pictures.CardEdge, scale: CardWide / 480),
                Pictures.Photograph(card, CardWide),
                new Prop(Pictures.Hand(skin), at: (-CardWide / 2 - 4, -30)),
                new Prop(Pictures.Hand(skin), at: (CardWide / 2 + 4, -30)),
            },
            new SceneObject("Dove", at: (196, Ground + 296), scale: 0.9f) { new Sway(6, 1.1f), Animals.Dove.View(flip: true) },
        ];
    }
}
