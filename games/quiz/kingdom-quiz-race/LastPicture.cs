/*
 * Draws the closing picture in two forms that share one private Build. The public Build shows
 * Grumo already sitting among the boxes, while WithFall puts a Fall in his place and adds the
 * final controller and the party. Fall holds the standing and the fallen state side by side, and
 * its Tumble plays the story and then swaps them. The child comes from MRC2_FinalController, which
 * has the first one ready if no winner was set.
 */
namespace Kelmo.Games.MaiorDoReino2;

/// <summary>
/// Jesus has the child on his back, taller than everybody. His friends make themselves small, and Grumo sits
/// among his fallen boxes.
/// </summary>
static class LastPicture
{
    const float Heap = 350;

    public static void Build(Scene scene) => Build(scene, sits: true);

    /// <summary>Grumo still stands on top of everything, for a moment.</summary>
    public static void WithFall(Scene scene)
    {
        Build(scene, sits: false);
        // The boxes are down after about 2.3 s, well before the 6 s given here.
        scene.Add(new SceneObject("Final") { new MRC2_FinalController() }, new Canvas { new PartyAfter(seconds: 6, arrow: 4) });
    }

    static void Build(Scene scene, bool sits)
    {
        Figure child = MRC2_FinalController.s_player.Figure;
        scene.Add(
            Yard.Land(),
            new SceneObject("Jesus", at: (-330, -318), scale: 2.45f) { new Pair(Cast.Jesus, child, Touch.OnTheBack).View() },
            new Person(Cast.Andrew, at: (-100, -270), scale: 1.5f, Gesture.Kneel, facesLeft: true),
            new Person(Cast.James, at: (16, -290), scale: 1.5f, Gesture.Kneel, facesLeft: true),
            new Person(Cast.John, at: (130, -270), scale: 1.5f, Gesture.Kneel, facesLeft: true));
        if (sits) scene.Add(new Prop(Pictures.FallenBoxes, at: (Heap, -290)), Sitting(at: (Heap, -276)));
        else scene.Add(new Fall(at: (Heap, -290)));
    }

    static SceneObject Sitting(Place at) => new("Sitting", at, scale: 1.6f)
    {
        (Animals.Grumo with { Mischief = Mischief.Sit, Temper = Temper.Surprised }).View(flip: true),
    };

    /// <summary>One box too many.</summary>
    sealed class Fall : SceneObject
    {
        const int Boxes = 8;

        public Fall(Place at) : base("Fall", at)
        {
            // Eight box heights up, so that his feet are on the top of the stack.
            var grumo = new SceneObject("Grumo", at: (0, Boxes * BoxTower.BoxHeight), scale: 1.6f) { Animals.Grumo.View(flip: true) };
            var tower = new Prop(Pictures.Stack(Boxes));
            // Measured from the Fall at -290, 14 higher is -276, where the still picture has him
            // too. Both endings look alike.
            SceneObject heap = new Prop(Pictures.FallenBoxes, active: false), sitting = Sitting(at: (0, 14));
            sitting.Active = false;
            Add([heap, tower, grumo, sitting]);
            Add(new Tumble(grumo, tower, heap, sitting));
        }

        sealed class Tumble(SceneObject grumo, SceneObject tower, SceneObject heap, SceneObject sitting) : Component
        {
            readonly AudioClip crash = Sounds.Effect("crash"), boing = Sounds.Effect("boing");

            protected override void OnFirstFrame() => Run(Story());

            IEnumerator<Wait> Story()
            {
                yield return Wait.Seconds(0.8f);
                // Swings wider each time and to the other side: 3, -4, 5, -6.
                for (int swing = 0; swing < 4; swing++) yield return tower.TurnTo(swing % 2 == 0 ? 3 + swing : -3 - swing, 0.22f, Ease.InOutSine);
                boing.Play();
                // Not waited for: the tower straightens while Grumo is already in the air.
                tower.TurnTo(0, 0.2f);
                // Down to the foot of the tower, where the heap will lie. The swap has to wait for
                // his landing.
                yield return grumo.JumpTo(Object.WorldPosition, 120, 0.6f, Ease.InQuad);
                crash.Play();
                (tower.Active, grumo.Active, heap.Active, sitting.Active) = (false, false, true, true);
                sitting.PunchScale(new(0.2f, -0.2f), 0.6f, vibrato: 5);
            }
        }
    }
}
