using Kelmo.Films;
using SkiaSharp;

namespace Kelmo.Games.Generics;

/// <summary>
/// A story, page by page: a picture fills the screen, a roll in its upper quarter has the words, which are said too. The green
/// arrow leads on, the house out of it, and the last page acts once.
/// <code>new StoryPages(Texts.Story("before"), StoryPictures.Before(), atEnd: () => Scenes.Load("Game"))</code>
/// </summary>
public class StoryPages : SceneObject
{
    const float Opening = 0.8f, Turning = 0.4f;

    static readonly TextStyle reading = Ui.Reading(PaperRoll.Width - 80, 36) with { Height = PaperRoll.Height - 40 };

    readonly string[] pages;
    readonly IReadOnlyList<SceneObject> pictures;
    readonly Label words;
    readonly SpokenText voice = new();
    readonly AutoType? typing;
    readonly SceneObject on, end, back;
    readonly Action atEnd;
    readonly FirstOnly left = new();
    readonly float seconds;
    readonly Reader reader;
    int page, furthest = -1;

    /// <param name="pictures">One for each page; if there are fewer, the last one stays.</param>
    /// <param name="sign">On the last page's arrow: <see cref="Icon.Play"/> where a game begins.</param>
    /// <param name="canGoBack">Off for a story that only goes on.</param>
    /// <param name="isTyped">The words appear letter by letter.</param>
    /// <param name="seconds">After so many a page turns by itself, though never before all has been said.</param>
    public StoryPages(Term[] story, IReadOnlyList<SceneObject> pictures, Action atEnd, Icon sign = Icon.Next, bool canGoBack = true, bool isTyped = false, float seconds = 0) : base("Story")
    {
        (pages, this.pictures, this.atEnd, this.seconds) = ([.. story.Select(text => text.Now)], pictures, atEnd, seconds);
        words = new Label("", reading);
        var text = new SceneObject("Text") { words };
        if (isTyped) text.Add(typing = new AutoType { m_letterPause = 0.03f });
        Add(pictures);
        Add(new PaperRoll(Place.Top(Camera.IsUpright ? 220 : 128), Camera.IsUpright ? 0.75f : 1)
        {
            text, new SceneObject("Read aloud", at: (-424, -PaperRoll.Height / 2)) { voice, voice.Button() },
        });
        Add(on = new SceneObject("On", WayOn.Corner) { new PopIn(), new WayOn(() => Show(page + 1), at: default) });
        Add(end = new SceneObject("End", WayOn.Corner) { new PopIn(), new WayOn(End, at: default, icon: sign) });
        back = new SceneObject("Back", Place.BottomLeft(90, 90), active: false) { new RoundButton(Icon.Back, Lake, () => Show(page - 1)) { Key = Key.Left } };
        if (canGoBack) Add(back);
        Add(TopRow.Home());
        Add(reader = new Reader(() =>
        {
            left.Reset();
            Show(0);
        }));
        Add(new LeavesItselfOut(pages[0], End));
    }

    /// <summary>A film's scene as a page. All of it lies below the roll and beside the arrow, where its edge is mirrored; above it there is more of its sky.</summary>
    public static Prop Shot(Picture still)
    {
        const float besideArrow = 70;
        SKRect all = still.Bounds, withSky = SKRect.Create(all.Left, all.Top - Stage.Raised, all.Width, all.Height + Stage.Raised);
        float size = Camera.ScreenSize.Y / withSky.Height;
        var page = new Picture(canvas =>
        {
            canvas.Translate(-besideArrow, 0);
            Draw(canvas);
            canvas.Translate(2 * all.Right, 0);
            canvas.Scale(-1, 1);
            Draw(canvas);
        }, withSky);
        return new Prop(page, at: (0, all.Bottom * size - Camera.ScreenSize.Y / 2), scale: size);

        void Draw(SKCanvas canvas)
        {
            canvas.Save();
            canvas.ClipRect(withSky);
            still.Draw(canvas);
            canvas.Restore();
        }
    }

    void Show(int number)
    {
        page = number;
        for (int i = 0; i < pictures.Count; i++) pictures[i].Active = i == Math.Min(page, pictures.Count - 1);
        if (furthest >= 0) typing?.FinishText();
        words.Text = voice.Text = pages[page];
        words.Style = Ui.Narrowed(reading, pages[page]);
        if (page > furthest && furthest >= 0) typing?.ChangeText();   // it begins by itself, and who turns back finds the whole page
        reader.Read(Turn(wait: furthest < 0 ? Opening : Turning));
        furthest = Math.Max(page, furthest);
    }

    /// <summary>The arrow comes anew with each page: a double tap turns only one.</summary>
    IEnumerator<Wait> Turn(float wait)
    {
        bool isLast = page == pages.Length - 1;
        on.Active = end.Active = false;
        back.Active = page > 0;
        yield return Wait.Seconds(wait);
        (isLast ? end : on).Active = true;
        if (seconds == 0) yield break;
        yield return Wait.Seconds(seconds - wait);
        yield return Wait.Until(() => !voice.IsSpeaking);
        if (isLast) End();
        else Show(page + 1);
    }

    void End()
    {
        Told.Note(pages[0]);
        if (left.Take()) atEnd();
    }

    /// <summary>Begins at the first page whenever the story is shown.</summary>
    sealed class Reader(Action begin) : Component
    {
        public void Read(IEnumerator<Wait> page)
        {
            StopRoutines();
            Run(page);
        }

        protected override void OnEnabled() => begin();
    }
}
