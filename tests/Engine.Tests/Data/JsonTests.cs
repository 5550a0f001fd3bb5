using Newtonsoft.Json.Linq;

namespace Engine.Tests.Data;

public class JsonTests
{
    [Fact]
    public void Text_that_looks_like_a_date_stays_text_and_dates_keep_their_kind()
    {
        Assert.Equal("2026-01-05T10:00:00Z", (string?)Json.Read<JObject>("""{"at":"2026-01-05T10:00:00Z"}""")!["at"]);
        foreach (var date in new[] { DateTime.MinValue, new DateTime(2026, 1, 5, 10, 0, 0, DateTimeKind.Utc) })
        {
            var read = Json.Read<DateTime>(Json.Write(date));
            Assert.Equal((date, date.Kind), (read, read.Kind));
        }
        Assert.Null(Json.Read<JObject>(""));
    }
}
