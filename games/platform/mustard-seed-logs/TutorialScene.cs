/*
 * Builds the tutorial canvas: story pages with their texts, a "Next" object that has "Game"
 * painted ahead, and the music; after the last page "Game" is loaded. A page is an inactive object
 * whose figures are moved by a local coroutine, Tell, handed to Retold. Tell loops without end and
 * first puts its figures back, so a round doesn't depend on where the last one stopped. The moves
 * are started without being awaited, so the waits after them must match their lengths.
 */
namespace Kelmo.Games.GraoMostarda2;

/// <summary>Three moving pages: what for, a short jump, and a long one.</summary>
static class TutorialScene
{
    /// <summary>
    /// The height on which the lower logs and Kiro stand; the upper log and the jump are reckoned
    /// from it by adding rise.
    /// </summary>
    const float Foot = -268, Size = 1.05f;

    static readonly Vector2 pressedAt = new(-330, -232), barAt = new(-470, -104);

    public static void Build(Scene scene) => scene.Add(new Canvas
    {
        new StoryPages(Texts.Story("tutorial"), [Waking(), Jumping(leaves: 1, rise: 118, holds: 0.4f), Jumping(leaves: 2, rise: 204, holds: 1.5f)], atEnd: () => Scenes.Load("Game"), sign: Icon.Play),
        new SceneObject("Next") { new WhenShown(() => Scenes.PaintAhead("Game")) },
        new SceneObject("Music") { new BackgroundMusic(GameScene.Music) },
    });

    /// <summary>Kiro comes, the bird wakes up and flies to the mustard tree.</summary>
    static SceneObject Waking()
    {
        var kiro = Kiro();
        SceneObject bird = Bird(0), tree = new Prop(Pictures.Tree, at: (420, -240), scale: 1.35f);
        return new SceneObject("Page", active: false)
        {
            MenuScene.Place(), tree, new Prop(Pictures.Log(0), at: (0, Foot), scale: 1.3f), new Prop(Pictures.Nest, at: (110, Foot)), kiro, bird, new SceneObject("Tale") { new Retold(Tell) },
        };

        IEnumerator<Wait> Tell()
        {
            while (true)
            {
                (kiro.Position, bird.Position) = (new Vector2(-130, Foot), new Vector2(110, Foot + 20));
                kiro.View.Do(Gesture.Walk);
                // The wait below lasts as long as this walk, so he cheers just when he arrives.
                kiro.MoveTo(new Vector2(10, Foot), 1.6f, Ease.Linear);
                yield return Wait.Seconds(1.6f);
                kiro.View.Do(Gesture.Cheer);
                bird.MoveTo(new Vector2(410, 30), 1.3f, Ease.InOutQuad);
                // The flight takes 1.3 of these 3 seconds; the rest is a pause before everything
                // jumps back.
                yield return Wait.Seconds(3);
            }
        }
    }

    /// <summary>The finger holds the button until as many leaves have grown over it as the log has.</summary>
    static SceneObject Jumping(int leaves, float rise, float holds)
    {
        // The marker climbs 150 a second from -150: 0.4 seconds of holding end at -90, 1.5 seconds
        // at 75.
        const float Lowest = -150, Runs = 150;

        var kiro = Kiro();
        SceneObject marker = new Prop(Pictures.Marker), button = new Prop(RoundButton.Look(Icon.Jump, Coral, 76)), hand = new Prop(PointingHand.Look(pressing: true), at: (14, -16), active: false);
        // Sets the leaves 58 apart around the middle of the button: one stands at 0, two at -29
        // and 29.
        SceneObject[] held = [.. Enumerable.Range(0, leaves).Select(i => new Prop(Pictures.Leaf, at: ((i - (leaves - 1) / 2f) * 58, 122), name: "Leaf"))];
        // The number of leaves also picks the bird's picture, so it must be an index in
        // Pictures.Birds.
        SceneObject bird = Bird(leaves);
        return new SceneObject("Page", active: false)
        {
            MenuScene.Place(), new Prop(Pictures.Log(0), at: (-86, Foot), flip: true), new Prop(Pictures.Log(leaves), at: (86, Foot + rise)), new Prop(Pictures.Nest, at: (150, Foot + rise)), kiro, bird,
            Hud.Bar(null, marker, at: barAt, size: 0.6f), new SceneObject("Button", at: pressedAt) { button, hand, held }, new SceneObject("Tale") { new Retold(Tell) },
        };

        IEnumerator<Wait> Tell()
        {
            while (true)
            {
                (kiro.Position, bird.Position, marker.Y) = (new Vector2(-60, Foot), new Vector2(150, Foot + rise + 20), Lowest);
                kiro.View.Do(Gesture.Idle);
                foreach (SceneObject leaf in held) leaf.Active = false;
                yield return Wait.Seconds(0.8f);
                (hand.Active, button.Scale) = (true, new Vector2(0.88f));
                marker.Change(Lowest, Lowest + Runs * holds, holds, y => marker.Y = y, Ease.Linear);
                for (int i = 0; i < leaves; i++)
                {
                    held[i].Active = true;
                    held[i].PunchScale(new Vector2(0.4f), 0.4f);
                    // The waits add up to holds, so the finger lifts as the marker stops: 0.4 for
                    // one leaf, 1 and 0.5 for two. That needs holds between leaves - 1 and leaves.
                    yield return Wait.Seconds(MathF.Min(1, holds - i));
                }
                (hand.Active, button.Scale) = (false, Vector2.One);
                kiro.View.Do(Gesture.Jump);
                // Up to 40 above the log in the first half second, then down onto it; the wait
                // keeps the second move from starting during the first.
                kiro.MoveTo(new Vector2(0, Foot + rise + 40), 0.5f, Ease.OutQuad);
                yield return Wait.Seconds(0.5f);
                kiro.MoveTo(new Vector2(40, Foot + rise), 0.25f, Ease.InQuad);
                yield return Wait.Seconds(0.25f);
                kiro.View.Do(Gesture.Cheer);
                bird.MoveTo(new Vector2(420, Foot + rise + 120), 1.2f, Ease.InOutQuad);
                yield return Wait.Seconds(2);
            }
        }
    }

    static Person Kiro() => new(Cast.Kiro, at: (-60, Foot), scale: Size, also: [Gesture.Walk, Gesture.Jump, Gesture.Cheer], facesLeft: false);

    /// <summary>
    /// Needs no place, since Tell sets it at the start of each round.
    /// </summary>
    static SceneObject Bird(int number) => new("Bird", scale: 0.9f) { new AnimalView(Pictures.Birds[number]) };
}
