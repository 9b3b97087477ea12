using Kelmo.Games.LessonPlatformer;
using Managers;
using Npc;

namespace Cinematics;

/// <summary>"baptism": Jesus comes to the Jordan, is baptized, and the dove comes down on him.</summary>
sealed class JoaoCinematic : CinematicBase
{
    const float Dips = 0.85f;

    static readonly Picture goldenFrame = Pen.Draw(pen => Wood.Box(pen, 330, 54, 27, Sun, 6)),
        heaven = Pen.Draw(pen =>
        {
            pen.Fill(Shape.Oval(0, 0, 70, 70), Mix(Sun, Milk, 0.35f), 5);
            for (int i = 0; i < 12; i++) pen.At(0, 0, 1, () => pen.Mark(Shape.Round(3, -5, -30, 5, -30, 11, -62, -11, -62), Clear(Milk, 0.85f)), i * 30);
            pen.Mark(Shape.Oval(0, 0, 24, 24), Milk);
        });

    static readonly SKColor golden = new(156, 105, 31);

    static readonly AudioClip splash = Sounds.Effect("splash"), coos = Sounds.Effect("dove");

    readonly Person jesus;
    readonly SceneObject pidgeon, light;
    readonly Vector2 jesusStartPos, pidgeonSpot;

    public JoaoCinematic(Stage stage) : base(stage)
    {
        jesusStartPos = stage.At('b', 2);
        pidgeonSpot = jesusStartPos + new Vector2(0, 3);
        stage.Add(new Shore(stage.At('1', 0.5f), 18, stage.Light));
        light = new SceneObject("Light", jesusStartPos, Looks.Pixel, active: false, order: Stage.Ashore - 1) { new Beam() };
        jesus = stage.Actor("Jesus", jesusStartPos, facesLeft: true, also: [Gesture.Walk, Gesture.Pray, Gesture.Welcome]);
        pidgeon = new SceneObject("Dove", pidgeonSpot + new Vector2(9, 5), Looks.Pixel * 0.7f, active: false, order: 2)
        {
            new AnimalView(Animals.Dove) { FacesLeft = true },
        };
        stage.Add(light);
        stage.Add(pidgeon);
    }

    protected override IEnumerator<Wait> Tell()
    {
        yield return Wait.Seconds(0.5f);
        Stage.Gaze.Follow(jesus);
        yield return Wait.Seconds(2);
        yield return Flash(() => jesus.Position = Stage.At('1', 2));

        yield return NextMoment();
        yield return Wait.Seconds(3);                                  // his words are over
        ShowPaper(false);
        yield return Baptism();
        yield return Flash(() =>
        {
            ShowPaper(false);
            (jesus.Order, jesus.Position) = (Stage.Ashore, jesusStartPos);
            jesus.View.Do(Gesture.Idle);
            Stage.Kiro.Object.WorldPosition = jesusStartPos + new Vector2(3.6f, 0);
            (Stage.Npc.Object.Order, Stage.Npc.Object.WorldPosition) = (Stage.Ashore, jesusStartPos + new Vector2(5.6f, 0));
            Stage.Kiro.ForceMovement(0, FlipSprite: true);
            Stage.Gaze.Jump(jesus);
        });
        yield return NextLine();
        light.Active = true;
        yield return Wait.Seconds(3);                                  // nothing hides the sky
        ShowPaper(true);

        yield return NextMoment();
        NpcDialogue talk = NpcDialogue.instance!;
        CanvasAssistent canvas = CanvasAssistent.instance!;
        ShowPaper(false);
        talk.canDisableNpcTitle = false;
        pidgeon.Active = true;
        coos.Play();
        pidgeon.MoveTo(pidgeonSpot, 2, Ease.Linear);
        yield return Wait.Seconds(3.5f);
        jesus.View.Do(Gesture.Welcome);
        canvas.npcPortraitImage.Picture = heaven;
        Image frame = canvas.npcDialogueTitleImage.Get<Image>();
        Picture usual = frame.Picture!;
        TextStyle style = canvas.npcDialogueTitleText.Style;
        frame.Picture = goldenFrame;
        (canvas.npcDialogueTitleText.Style, canvas.npcDialogueTitleText.Text) = (style with { Colour = golden }, Words!.Now);
        canvas.npcDialogueTitleImage.Active = true;
        ShowPaper(true);
        yield return Wait.Seconds(1.5f);

        yield return NextLine();
        talk.canDisableNpcTitle = true;
        canvas.npcDialogueTitleImage.Active = false;
        (frame.Picture, canvas.npcDialogueTitleText.Style) = (usual, style);

        yield return EndOfTalk();                                      // they are seen while John says who he is
        Stage.Gaze.Follow(null);
        Stage.Kiro.ForceMovement(0, FlipSprite: false);
        Stage.Kiro.UnforceMovement();
        pidgeon.Active = false;
        foreach (SceneObject it in new[] { light, jesus }) it.FadeTo(0, 1).Then(() => it.Active = false);
    }

    /// <summary>He goes into the river with John, under water and up again.</summary>
    Wait Baptism()
    {
        return Run(Steps());

        IEnumerator<Wait> Steps()
        {
            const float Up = Shore.Surface - Dips * 0.3f;
            SceneObject john = Stage.Npc.Object;
            FigureView baptizes = john.Find<FigureView>()!;
            jesus.Order = john.Order = Stage.AtSea;
            baptizes.FacesLeft = false;
            john.MoveTo(Stage.At('1', 4.1f, Up), 1.3f, Ease.Linear).Then(() => baptizes.Do(Gesture.Idle));
            baptizes.Do(Gesture.Walk);
            yield return jesus.View.WalkTo(Stage.At('1', 5.6f, Up), 1.3f);
            jesus.View.Do(Gesture.Pray);
            splash.Play();
            yield return jesus.MoveTo(jesus.Position - new Vector2(0, Dips), 0.8f);
            yield return Wait.Seconds(0.3f);
            yield return jesus.MoveTo(jesus.Position + new Vector2(0, Dips), 0.9f);
        }
    }
}
