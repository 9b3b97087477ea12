namespace Kelmo.Games.TransfiguracaoJesus2;

/// <summary>
/// Peter, James and John on the grass below the summit. They point up at the clouds; when one asks, each holds an answer up.
/// </summary>
sealed class Friends : SceneObject
{
    const float Feet = -250, Raised = 34, Aside = 160, Tall = 1.32f, Apart = 352, Glad = 2.6f;

    static readonly Gesture
        look = Resting(Pose.Point with { Right = new(64, -132), Tilt = -4 }, Mood.Surprised),
        hold = Resting(Pose.Stand with { Left = new(-58, -116), Right = new(58, -116), Turn = 0 }, Mood.Happy);

    readonly Person[] friends;
    readonly SceneObject boards = new("Boards", active: false);

    /// <param name="areStill">In a scene in which nothing will be asked, so that it opens sooner.</param>
    public Friends(bool areStill = false) : base("Friends")
    {
        float[] places = [-Apart, 0, Apart];
        friends = [.. places.Zip([Cast.Peter, Cast.James, Cast.John], Friend)];
        Add(friends);
        if (areStill) return;
        boards.Add([.. places.Select(x => new Prop(Pictures.Board, at: (x, QuestionCloud.AnswersY)))]);
        Add(boards);

        Person Friend(float x, Figure who) =>
            new(who with { InRight = null }, at: (x, Feet), Tall, look, also: areStill ? [] : [hold, Gesture.Cheer]);
    }

    public void HoldAnswers()
    {
        Do(hold, Feet + Raised);
        boards.Active = true;
    }

    public void LookUp() => Do(look);

    /// <summary>At each new sight.</summary>
    public void Cheer()
    {
        Do(Gesture.Cheer);
        this.Later(Glad, LookUp);
    }

    /// <summary>Nothing is hidden any more: they make room for Jesus in the middle.</summary>
    public void StepAside()
    {
        Do(Gesture.Cheer);
        foreach (var (friend, x) in friends.Zip([-3 * Aside, -Aside, Aside])) friend.SlideTo(new Vector2(x, Feet), 1, Ease.InOutQuad);
    }

    void Do(Gesture gesture, float feet = Feet)
    {
        this.StopTweens();
        boards.Active = false;
        foreach (Person friend in friends)
        {
            friend.Y = feet;
            friend.View.Do(gesture);
        }
    }

    static Gesture Resting(Pose pose, Mood mood)
    {
        return new(2, 6, Breathe, Loop: true) { EmptyHands = true, Mood = mood };

        Pose Breathe(float t, Pose _) => pose with { Bob = pose.Bob + MathF.Round(3 * MathF.Sin(t * MathF.Tau)) / 2 };
    }
}
