using Painting;

namespace Kelmo.Games.DarevodOviz;

/// <summary>The dove has landed: somebody of the story holds the card, in their own land, and laughs.</summary>
static class LastPicture
{
    const float Ground = -352, CardWide = 256;

    public static SceneObject[] Of(Picture card)
    {
        Figure holder = WeekSights.Person(0) with { Mood = Mood.Laugh };
        return
        [
            new Prop(WeekSights.FarLand),
            new Person(WeekSights.Person(1), at: (-470, Ground + 20), scale: 1.45f, Gesture.Cheer),
            new Person(WeekSights.Person(2), at: (370, Ground + 20), scale: 1.45f, Gesture.Cheer),
            new Person(holder, at: (0, Ground + 40), scale: 2.15f),
            new SceneObject("Card", at: (0, Ground + 132))
            {
                new Sway(2, 2.4f),
                new Prop(Pictures.CardEdge, scale: CardWide / 480),
                Pictures.Photograph(card, CardWide),
                new Prop(Pictures.Hand(holder.Skin), at: (-CardWide / 2 - 4, -30)),
                new Prop(Pictures.Hand(holder.Skin), at: (CardWide / 2 + 4, -30)),
            },
            new SceneObject("Dove", at: (176, Ground + 262), scale: 0.9f) { new Sway(6, 1.1f), Animals.Dove.View(flip: true) },
        ];
    }
}
