/*
 * Builds the demo scene for tutorial page, story balloons, end panel and transition, and for
 * pieces worked by holding, dragging or pinching. Build makes one Frames object, whose page and
 * end panel are shared by the buttons that open them and by Close. Show hands Pieces a list of
 * names with the objects for each, then the large screens that lie apart from them. Each static
 * method makes one small exhibit, wired up by the local variables its callbacks hold on to.
 */
using Dravon.Mekto;
using Dravon.Mekto.Mechanics;
using Kelmo.Generics;
using Kelmo.TopDown;
using TransformaAguaEmVinho;

namespace Kelmo.Games.KitDemo;

/// <summary>What games put around their play, and pieces that need a finger that stays.</summary>
sealed class Frames
{
    readonly TutorialPage page;
    readonly EndPanel end;

    Frames()
    {
        // Starts hidden, and only its opener shows it. Close can be handed over before end is set,
        // because it reads both fields when it is called, not here.
        page = new(Texts.Get("page-1"), Close, say: null, new Prop(Pen.Draw(pen => Animals.Sheep.Draw(pen)), at: (0, -60))) { Active = false };
        end = new(Texts.Get("title"), Texts.Get("page-2"), again: Close, next: Close);
    }

    public static void Build(Scene scene) => new Frames().Show(scene);

    /// <summary>
    /// Hides both, whichever is open, so that one method serves all their buttons. In the end
    /// panel, again and next do the same: there is no round to repeat.
    /// </summary>
    void Close() => page.Active = end.Active = false;

    void Show(Scene scene)
    {
        List<SceneObject> balloons = StoryBalloons.Of([Texts.All("page-1"), Texts.All("page-2")], (0, 60), atEnd: () => { });

        // The openers only switch on what is already built, so page, end and the balloons have to
        // be added to the scene here as well. The first balloon is enough to open the story.
        Pieces.Show(scene, "frames", next: "Moments",
            [
                ("tutorial", [Opener(() => page.Active = true)]),
                ("story", [Opener(() => balloons[0].Active = true)]),
                ("round-end", [Opener(() => end.Active = true)]),
                ("transition", Transition()), ("zoom", Zoom()), ("hold", Hold()),
                ("film", Film()), ("puzzle", Puzzle()), ("own-way", OwnWay()),
            ],
            page, end, new SceneObject("Story") { balloons });
    }

    public static SceneObject Opener(Action open) => new("Open", at: (0, -20)) { new RoundButton(Icon.Play, Olive, open, radius: 44) };

    static SceneObject[] Transition()
    {
        var light = new Image(Pen.Draw(Things.OilLamp));
        return
        [
            new SceneObject("Lamp", at: (-90, -66), scale: 0.8f) { light },
            new SceneObject("Change", at: (90, -20))
            {
                new RoundButton(Icon.Refresh, Lake, () => AV_TransitionController.Instance.DoIn(() =>
                {
                    // Runs when the way in is done, and only then starts the way out, so the lamp
                    // turns at the point between the two. Without DoOut the transition would stay
                    // closed.
                    light.Flip = !light.Flip;
                    AV_TransitionController.Instance.DoOut(null);
                }), radius: 40),
            },
        ];
    }

    static SceneObject[] Zoom()
    {
        // The same object goes to the scroller, which moves it, and into the window beside it,
        // which puts it into the scene.
        var map = new SceneObject("Map") { new Prop(Scenery.Galilee, scale: 0.28f) };
        return [new SceneObject("Window", at: (0, -16)) { new PinchableZoomScrollRect(330, 120, map), map }];
    }

    /// <summary>As long as an arrow is held, the boat is rowed, and the water is heard.</summary>
    static SceneObject[] Hold()
    {
        var river = new SplineContainer(new Spline([new(-150, -10), new(-50, 14), new(50, -14), new(150, 10)]));
        var boat = new SplineNavigation { splineContainer = river, percentage = 0.5f };
        // A click does nothing: these buttons count only while they are held, which HoldDownButton
        // and the sound look at.
        RoundButton left = new(Icon.Left, Lake, () => { }, radius: 26), right = new(Icon.Right, Lake, () => { }, radius: 26);
        // The boat covers 0.4 of the river in a second, so from the middle to an end takes 1.25
        // seconds. Clamp stops it there: 0.99 and a step of 0.02 give 1, not 1.01. With both
        // arrows held, the two steps cancel each other out.
        void Row(float way) => boat.percentage = Math.Clamp(boat.percentage + way * Time.Delta * 0.4f, 0, 1);
        return
        [
            new SceneObject("River", at: (0, -14)) { river },
            new SceneObject("Boat", scale: 0.28f)
            {
                new Image(Pen.Draw(Things.Boat)), new Body(Moved.ByHand), boat,
                new SoundWhile(Sounds.Effect("river"), () => left.IsHeld || right.IsHeld) { Volume = 0.5f },
            },
            new SceneObject("Left", at: (-50, -62)) { left, new HoldDownButton(left, () => Row(-1)) },
            new SceneObject("Right", at: (50, -62)) { right, new HoldDownButton(right, () => Row(1)) },
        ];
    }

    static SceneObject[] Film()
    {
        var film = new AnimUIImage { sprites = [.. Animals.Donkey.Movement], FPS = 12, loop = true };
        // Goes by the place of the choice, not its word: the first is 12 pictures a second, any
        // other 4. The words below must therefore name the fast one first in every language.
        var speeds = new DropDown { onValueChanged = choice => film.FPS = choice == 0 ? 12 : 4 };
        var words = new LocalizationDropdown
        {
            portugueseValues = ["rápido", "devagar"], englishValues = ["fast", "slow"], spanishValues = ["rápido", "lento"],
        };
        return
        [
            new SceneObject("Donkey", at: (-110, -76), scale: 0.6f) { new Image(film.sprites[0]), film },
            new SceneObject("Speed", at: (40, -16)) { new Label("", Ui.Reading(150, 28)), speeds, words },
            new SceneObject("Next speed", at: (140, -16)) { new RoundButton(Icon.Down, Lake, speeds.Next, radius: 26) },
        ];
    }

    static SceneObject[] Puzzle()
    {
        var pieces = new PuzzlePiecesController();
        // The places lie at 44 and 128. The stars come in the other order, with star 2 on the
        // left, so that the numbers have to be matched and not just the sides.
        SceneObject[] places = [.. new[] { 1, 2 }.Select(number => new SceneObject($"Place {number}", at: (number * 84 - 40, -16))
        {
            new Image(Ui.EmptyStar) { Touchable = true }, new PuzzlePiecePlace { PieceID = number, IsJustOne = true },
        })];
        SceneObject[] stars = [.. new[] { 2, 1 }.Select((number, i) => new SceneObject($"Star {number}", at: (-150 + i * 80, -16))
        {
            new Image(Ui.Star) { Touchable = true }, new PuzzlePiece { PieceID = number },
        })];
        // The controller needs its pieces and both callbacks before SpawnPieces is called below.
        pieces.pieces = [.. stars.Select(it => it.Get<PuzzlePiece>())];
        pieces.OnDropCorrectPieceCallback += (piece, place) =>
        {
            piece.StopDrag();
            place.CurrentImage!.Picture = null;                       // the star lies behind it now
        };
        // A star dropped on the wrong place goes back, so it can be tried again.
        pieces.OndDropWrongPieceCallback += _ => pieces.ResetPiecePosition();
        pieces.SpawnPieces();
        return [new SceneObject("Pieces") { pieces }, .. places, .. stars];
    }

    /// <summary>A sheep with a will of its own.</summary>
    static SceneObject[] OwnWay()
    {
        // Closed, so the way leads from the last point back to the first and the sheep can go
        // round. The sheep is set down on the first point, (-120, -56), and so begins on its way.
        var way = new SplineContainer(new Spline([new(-120, -56), new(0, -36), new(120, -56), new(0, -74)], closed: true));
        var walk = new AIActionMoveSpline { spline = way };
        var brain = new AIBrain();
        // The only state, with nothing that leads out of it. The walk has to be the same object
        // that is added to the sheep below, since that one moves her.
        brain.AddState("Walk", walk);
        return
        [
            new SceneObject("Way") { way },
            new SceneObject("Sheep", at: (-120, -56), scale: 0.55f)
            {
                Animals.Sheep.Moving(), new Character(), new CharacterMovement { WalkSpeed = 60 }, walk, brain,
            },
        ];
    }
}
