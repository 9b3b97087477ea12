namespace Kelmo.Games.ColourTheDrawing;

/// <summary>Before the first level a hand brings a red drop to an apple, and the apple lives. It begins again until the child goes on.</summary>
static class Lesson
{
    const float ButtonAfter = 0.4f;

    public static SceneObject Build(ACERTEASCORES_LevelController level, Action begin)
    {
        var apple = new Sitter("Fruit") { Position = level.picture.Position };
        ColourDrop[] drops = [new(SignedColour.Yellow, -330), new(SignedColour.Red, 0), new(SignedColour.Blue, 330)];
        ColourDrop red = drops[1];
        Vector2 home = red.Position;
        var lesson = new SceneObject("Lesson");
        lesson.Add(
        [
            apple, .. drops, new GuidedHand(Show),
            new Canvas("Way on")
            {
                new WhenShown(() => level.sign.Show(Texts.Get("drag"))), TopRow.Home(),
                new SceneObject("Start", WayOn.Corner) { new PopIn(ButtonAfter), new WayOn(Close, at: default) },
            },
        ]);
        return lesson;

        IEnumerator<Wait> Show(GuidedHand hand)
        {
            apple.Fade();
            red.Position = home;
            yield return Wait.Seconds(0.6f);
            apple.Open(true);
            yield return hand.Drag(red, apple, seconds: 1.3f);
            hand.FadeTo(0, 0.2f);
            apple.Live();
            level.Celebrate(SignedColour.Red, true);
            red.Position = home;
            red.Regrow();
            yield return Wait.Seconds(2.6f);
            level.Celebrate(SignedColour.Red, false);
        }

        void Close()
        {
            ACERTEASCORES_GameManager.instance.KnowsHow = true;
            level.Celebrate(SignedColour.White, false);
            lesson.Destroy();
            begin();
        }
    }
}
