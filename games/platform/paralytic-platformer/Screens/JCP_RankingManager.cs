/*
 * Keeps three times per user in Preferences, shortest first, and writes them into the labels of
 * BestTimes. Show opens the panel, sorts the new time in and then fills the labels, in that order,
 * so a new record is already seen.
 */
namespace Kelmo.Games.JesusCuraParalitico1;

/// <summary>The child's three best times, each with its place on the panel.</summary>
public sealed class JCP_RankingManager : SceneSingleton<JCP_RankingManager>
{
    /// <summary>Three minutes, as long as there is no better time.</summary>
    const float Unplayed = 180;

    public Label? FirstRank, SecondRank, ThridRank;

    /// <summary>
    /// Nothing is held in memory: each read and write goes to Preferences.
    /// </summary>
    public float FirstPlaceTime { get => Get("first"); set => Set("first", value); }

    public float SecondPlaceTime { get => Get("second"); set => Set("second", value); }

    public float ThirdPlaceTime { get => Get("third"); set => Set("third", value); }

    /// <summary>The friends have arrived: their time takes its place, and the panel opens.</summary>
    public void Show()
    {
        Object.Active = true;
        UpdateRank();
        UpdateTextRanks();
    }

    public void UpdateRank()
    {
        float time = JCP_TimerController.Time();
        // A time equal to the third doesn't count, nor does one of 180 seconds or more while a
        // place is unplayed.
        if (time >= ThirdPlaceTime) return;
        // The right side is read before anything is written, so no time is lost: 50 coming to 60,
        // 80 and 100 gives 50, 60 and 80.
        if (time < FirstPlaceTime) (FirstPlaceTime, SecondPlaceTime, ThirdPlaceTime) = (time, FirstPlaceTime, SecondPlaceTime);
        else if (time < SecondPlaceTime) (SecondPlaceTime, ThirdPlaceTime) = (time, SecondPlaceTime);
        else ThirdPlaceTime = time;
        Preferences.Save();
    }

    public void UpdateTextRanks()
    {
        FirstRank?.Text = Line(FirstPlaceTime, gap: 11);
        SecondRank?.Text = Line(SecondPlaceTime, gap: 10);
        ThridRank?.Text = Line(ThirdPlaceTime, gap: 11);
    }

    /// <summary>
    /// Minutes and seconds are cut, not rounded: 75.9 becomes 1 : 15.
    /// </summary>
    static string Line(float time, int gap)
    {
        DateTime today = DateTime.Now;
        return $"{JCP_TimerController.Minutes(time)} : {JCP_TimerController.Seconds(time)}{new string(' ', gap)}{today.Day}/{today.Month}/{today.Year}";
    }

    /// <summary>
    /// The user is part of the key, so children on one device keep separate times.
    /// </summary>
    static string Key(string place) => $"JCP1_{place}_place_user{AppController.UserId}";

    static float Get(string place) => Preferences.GetFloat(Key(place), Unplayed);

    static void Set(string place, float time) => Preferences.SetFloat(Key(place), time);
}
