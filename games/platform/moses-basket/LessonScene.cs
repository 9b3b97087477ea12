namespace Kelmo.Games.NascimentoDeMoises1;

/// <summary>Two moving pages: where to, and how.</summary>
static class LessonScene
{
    const float Hurry = 360;

    /// <summary>Below the words, with room for a jump.</summary>
    const float Lower = 74, Foot = Bank.Foot - Lower, Waterline = -300, Size = 0.9f;

    static readonly Vector2 pressedAt = new(-350, -224);

    public static void Build(Scene scene) => scene.Add(new Canvas
    {
        new StoryPages(Texts.Story("lesson"), [Along(), Over()], atEnd: () => Scenes.Load(MosesBasket.Gameplay), sign: Icon.Play),
        new SceneObject("Next") { new WhenShown(() => Scenes.PaintAhead(MosesBasket.Gameplay)) },
        new SceneObject("Music") { new BackgroundMusic(MenuScene.Music) },
    });

    /// <summary>A finger holds the arrow, Miriam runs beside the basket, and the princess takes it out of the water.</summary>
    static SceneObject Along()
    {
        var miriam = Miriam();
        SceneObject basket = Basket(), button = Button(Icon.Right, Denim, pressedAt, out Action<bool> press);
        var princess = new Person(Cast.PharaohsDaughter, at: (400, Foot), scale: 0.88f, Gesture.Welcome, [Gesture.Cheer], facesLeft: true);
        SceneObject back = new Prop(RoundButton.Look(Icon.Left, Denim, 76), at: pressedAt - new Vector2(176, 0));            // as they lie in the game
        return Page(0, princess, miriam, basket, back, button, new SceneObject("Tale") { new Retold(Tell) });

        IEnumerator<Wait> Tell()
        {
            while (true)
            {
                (miriam.X, basket.X) = (-420, -230);
                princess.View.Do(Gesture.Welcome);
                miriam.View.Do(Gesture.Idle);
                yield return Wait.Seconds(0.8f);
                press(true);
                miriam.View.Do(Gesture.Run);
                miriam.MoveTo(miriam.Position with { X = 100 }, 2.4f, Ease.Linear);
                basket.MoveTo(basket.Position with { X = 290 }, 2.4f, Ease.Linear);
                yield return Wait.Seconds(2.4f);
                press(false);
                miriam.View.Do(Gesture.Cheer);
                princess.View.Do(Gesture.Cheer);
                yield return Wait.Seconds(2.2f);
            }
        }
    }

    /// <summary>Over the frog with the button, and under the stork without it: a large cross lies on the button then.</summary>
    static SceneObject Over()
    {
        var leap = new Leap { Height = 116, Rise = 0.5f, Fall = 0.5f };
        var miriam = Miriam();
        miriam.Add(leap);
        miriam.X = -200;
        SceneObject comes = new("Comes")
        {
            new SceneObject("Frog", at: (0, Foot), scale: 0.85f) { Animals.Frog.View(flip: true) },
            new SceneObject("Stork", at: (900, Foot + 124), scale: 0.75f) { Pictures.Stork.Moving(flip: true, seconds: 0.6f) },
        };
        SceneObject button = Button(Icon.Jump, Coral, pressedAt, out Action<bool> press);
        SceneObject no = new Prop(Ui.Wrong, at: pressedAt, scale: 2.4f, active: false);
        SceneObject right = new Prop(Ui.Right, at: (-290, -40), scale: 1.2f, active: false);
        return Page(-Hurry, miriam, comes, Basket(), button, no, right, new SceneObject("Tale") { new Retold(Tell) });

        IEnumerator<Wait> Tell()
        {
            miriam.View.Do(Gesture.Run);
            while (true)
            {
                comes.X = 620;
                right.Active = false;
                comes.MoveTo(new Vector2(-1500, 0), 2120 / Hurry, Ease.Linear);
                yield return Wait.Seconds(820 / Hurry - 0.5f);
                press(true);
                leap.Jump();
                miriam.View.Do(Gesture.Jump);
                yield return Wait.Seconds(0.4f);
                press(false);
                yield return Wait.Seconds(0.6f);
                miriam.View.Do(Gesture.Run);
                right.Active = true;
                yield return Wait.Seconds(0.8f);
                (right.Active, no.Active) = (false, true);
                yield return Wait.Seconds(900 / Hurry - 1);
                (right.Active, no.Active) = (true, false);
                yield return Wait.Seconds(0.9f);
            }
        }
    }

    static SceneObject Page(float speed, params SceneObject[] actors) => new("Page", active: false) { Bank.Still(speed, Lower), actors };

    static Person Miriam() => new(Cast.Miriam, at: (-420, Foot), scale: Size, also: [Gesture.Run, Gesture.Jump, Gesture.Cheer], facesLeft: false);

    static SceneObject Basket() => new Prop(Pictures.Basket, at: (40, Waterline), scale: 1.15f) { new Sway(4, 2.4f) };

    static SceneObject Button(Icon icon, SKColor colour, Vector2 at, out Action<bool> press)
    {
        SceneObject hand = new Prop(PointingHand.Look(pressing: true), at: (14, -16), active: false);
        press = isDown => hand.Active = isDown;                       // beside a button it would seem to press too
        return new SceneObject("Button", at: at) { new Prop(RoundButton.Look(icon, colour, 76)), hand };
    }
}
